/** The letters that an address stands for. A text that never was one can hold a "%" of its own: it stays as it is. */
export function decodeAddress(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
