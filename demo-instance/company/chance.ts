/** A number from 0 to 1 that is the same for the same text: the company looks alike at every start. */
export function chance(text: string): number {
  let hash = 2_166_136_261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16_777_619);
  // The last characters would hardly count without this.
  hash = Math.imul(hash ^ (hash >>> 15), 2_246_822_507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

export const pick = <T>(list: readonly T[], text: string): T =>
  list[Math.floor(chance(text) * list.length)] as T;
