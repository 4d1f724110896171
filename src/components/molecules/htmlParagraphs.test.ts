import { htmlParagraphs } from './htmlParagraphs';

const lines = (html: string) =>
  htmlParagraphs(html).map(({ mark, runs }) =>
    [mark, runs.map(({ text }) => text).join('')].join(' ').trim(),
  );

test.each([
  ['text before a paragraph', 'Offers<p>For you</p>', ['Offers', 'For you']],
  ['white space and entities', '<p>\n  Tea &amp; <b> coffee </b>\n</p><p> </p>', ['Tea & coffee']],
  ['line breaks', 'One<br> two<br/>', ['One\ntwo']],
  [
    'lists',
    '<ul><li>Wool<li>Silk</ul><ol><li>Wash</li><li>Dry</li></ol>',
    ['• Wool', '• Silk', '1. Wash', '2. Dry'],
  ],
  ['what is not for reading', '<style>p{}</style><script>alert(1)</script><blink>Sale</blink>', ['Sale']],
  ['tags that are never closed, or never opened', '<p>Half <b>price</i><p>today', ['Half price', 'today']],
])('reads %s', (_, html, expected) => {
  expect(lines(html)).toEqual(expected);
});

test('a run knows its tags, colour and link', () => {
  const html =
    '<div style="background-color: red; color: #fff">Get <a href="/offers"><strong>20%</strong></a></div>';
  expect(htmlParagraphs(html)).toEqual([
    {
      tags: ['div'],
      runs: [
        { text: 'Get ', tags: [], color: '#fff' },
        { text: '20%', tags: ['a', 'b'], color: '#fff', link: '/offers' },
      ],
    },
  ]);
});
