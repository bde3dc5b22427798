import { FONT_FILES } from './fontFiles';

/** Declares the faces. The browser fetches a file when a text first uses it, and draws that text again. */
export function loadFonts(): Promise<void> {
  const rules = Object.entries(FONT_FILES).map(
    ([name, address]) => `@font-face{font-family:"${name}";src:url("${address}");font-display:swap}`,
  );
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.appendChild(style);
  return Promise.resolve();
}
