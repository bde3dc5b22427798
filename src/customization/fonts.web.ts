import { FONT_FILES, FONT_WEIGHTS, type FontFace } from './fontFiles';

/** Montserrat has eight Greek letters, for formulas. A Greek title would mix two faces. */
const getScripts = (name: FontFace) =>
  name.startsWith('Montserrat') ? 'U+0-36F,U+400-10FFFF' : 'U+0-10FFFF';

/** Declares the faces. The browser fetches a file when a text first uses it, and draws that text again. */
export function loadFonts(): Promise<void> {
  const names = Object.keys(FONT_FILES) as FontFace[];
  const rules = names.map(
    name =>
      `@font-face{font-family:"${name}";font-weight:${FONT_WEIGHTS[name]};src:url("${FONT_FILES[name]}");` +
      `unicode-range:${getScripts(name)};font-display:swap}`,
  );
  const style = document.createElement('style');
  style.textContent = rules.join('');
  document.head.appendChild(style);
  return Promise.resolve();
}
