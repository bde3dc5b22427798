import { errorTextContent } from '../../../../../gallery/mocks/builders/words';
import { createSentence, isRtlText } from './errorTextRules';

test.each([
  ['12 שלום', true],
  ['😀 «مرحبا» world', true],
  ['12 hello', false],
  ['hello مرحبا', false],
  ['', false],
])('"%s" reads from right to left: %s', (text, isRtl) => {
  expect(isRtlText(text)).toBe(isRtl);
});

test('two blanks in a row make an empty word that counts, blanks at the ends none', () => {
  const content = errorTextContent({ originalText: ' one  two ', errors: { 2: 'too' } });
  expect(createSentence(content['Error Text']).map(({ text }) => text)).toEqual(['one', '', 'too']);
});
