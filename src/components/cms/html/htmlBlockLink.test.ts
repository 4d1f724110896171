import { htmlBlockLink } from './htmlBlockLink';

const shop = 'https://en.shop.example';

test.each([
  [`${shop}/ae/en/c/shoes?ec=Home&ea=Click&el=Shoes`, '/c/shoes'],
  [`${shop}/ae/ar/search?q=red%26blue&ec=Home&price=1,5#top`, '/search?q=red%26blue&price=1,5'],
  [`${shop}/ae/en/department/entertainment`, '/department/entertainment'],
  [`${shop}/ae/en/static/en/gifts`, '/static/en/gifts'],
  [`${shop}/ae/en`, '/'],
  [`${shop}/entry?economy=1`, '/entry?economy=1'],
])('%s leads to %s', (address, target) => {
  expect(htmlBlockLink(address, true).target).toBe(target);
});

test.each(['/story', '/en/search'])('the page %s of another site keeps its host', (path) => {
  const page = `https://magazine.example${path}`;
  expect(htmlBlockLink(`${page}?ec=Home`, false).target).toBe(page);
});

test('the event is read from the query, with empty texts for what is missing', () => {
  expect(htmlBlockLink(`${shop}/ae/en/offers?ec=Home%20Page&el=a&el=b#top`, true).tracked).toEqual({
    event: 'Home Page',
    eventAction: '',
    eventLabel: 'a,b',
  });
});
