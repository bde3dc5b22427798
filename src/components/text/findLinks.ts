interface TextRun {
  text: string;
  /** Where the run leads, if it is a web address. */
  address?: string;
}

/** Ends at a blank, and at the quotation marks and stops of scripts that are written without blanks. */
const ADDRESS = /\b(?:https?:\/\/|www\.)[a-z0-9][^\s<>"«»“”‘’،。、，！？（）「」]*/gi;

/** The stop of the sentence, and a bracket that was opened before the address, are no part of it. */
function trimAddress(found: string): string {
  let end = found.length;
  let unopened = found.split(')').length - found.split('(').length;
  while (".,;:!?']".includes(found.charAt(end - 1)) || (found[end - 1] === ')' && unopened-- > 0)) end--;
  return found.slice(0, end);
}

/** Cuts a text into its web addresses and what stands between them. */
export function findLinks(text: string): TextRun[] {
  const runs: TextRun[] = [];
  let position = 0;
  for (const { 0: found, index } of text.matchAll(ADDRESS)) {
    const link = trimAddress(found);
    runs.push(
      { text: text.slice(position, index) },
      { text: link, address: /^www\./i.test(link) ? `https://${link}` : link },
    );
    position = index + link.length;
  }
  return [...runs, { text: text.slice(position) }].filter(run => run.text);
}
