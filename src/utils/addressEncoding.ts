/** The letters that an address stands for. A text that never was one can hold a "%" of its own: it stays as it is. */
export function decodeAddress(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Encodes what a server has left as it is. Some phones refuse such an address; others encode it by themselves, and their
 * cache then knows the picture under an address that is not ours.
 */
export const encodeAddress = (address: string): string =>
  address.replace(/%(?![\dA-Fa-f]{2})|[^\w%/:.~!$&'()*+,;=@?#-]/gu, encodeURIComponent);
