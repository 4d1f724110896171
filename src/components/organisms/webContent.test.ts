/*
 * Checks that only http and https addresses with a host come back as a `uri`; the others, an
 * absent one included, give the empty page.
 */
import { webContent } from './webContent';

test.each([
  ['https://shop.example/size?x=1', true],
  ['HTTP://127.0.0.1:8080/a', true],
  ['javascript:alert(1)//https://shop.example', false],
  ['data:text/html,<script>1</script>', false],
  ['file:///etc/hosts', false],
  ['//shop.example', false],
  ['https://', false],
  ['', false],
  [undefined, false],
])('the address %s loads: %s', (address, isLoaded) => {
  expect(webContent.fromAddress(address)).toEqual(
    isLoaded ? { uri: address } : { html: webContent.emptyPage },
  );
});
