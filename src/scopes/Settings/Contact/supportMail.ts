const SUBJECT = 'Mail From Player';
/** Where the player writes. */
const EMPTY_LINES = '\n'.repeat(10);

/** A body would end at "&" or "#", which the encoding of a whole URI leaves as they are. */
const encodeBody = (body: string) => encodeURI(body).replace(/[&#]/g, encodeURIComponent);

/** The URI of a mail to the support, with the details that it needs under a notice. */
export function supportMailUri(address: string, notice: string, details: Record<string, string | number>) {
  const lines = Object.entries(details).map(([key, value]) => `${key}: ${value}`);
  const body = `${EMPTY_LINES}----\n${notice}\n\n${lines.join('\n')}`;
  return encodeURI(`mailto:${address}?subject=${SUBJECT}&body=`) + encodeBody(body);
}
