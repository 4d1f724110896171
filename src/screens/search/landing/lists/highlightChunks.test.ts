import { highlightChunks } from './highlightChunks';

test.each([
  ['Dresses', ['DRE'], '[Dre]sses'],
  ['Red dress, red hat', ['red'], '[Red] dress, [red] hat'],
  ['Dresses', [''], 'Dresses'],
  ['Dresses', ['dres', 'esse'], '[Dresse]s'],
  ['A+b aab', ['a+b'], '[A+b] aab'],
  ['Tops (kids)', ['(k', '\\', '.'], 'Tops [(k]ids)'],
  ['قميص 👕', ['👕'], 'قميص [👕]'],
])('in "%s" the words %j mark %s', (textToHighlight, searchWords, marked) => {
  const chunks = highlightChunks({ textToHighlight, searchWords });
  expect(chunks.map(({ text, isMatch }) => (isMatch ? `[${text}]` : text)).join('')).toBe(marked);
});
