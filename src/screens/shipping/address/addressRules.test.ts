import { Address } from '#/models/Address';
import { chosenAddress } from './addressRules';

const [home, work] = [new Address({ id: 'home' }), new Address({ id: 'work' })];
const usual = new Address({ id: 'usual', isDefaultAddress: true });

test.each([
  ['the default one', [home, usual], {}, usual],
  ['the first, where none is the default', [home, work], {}, home],
  ['none, after the default one was refused', [home, usual], { takesUsual: false }, undefined],
  ['the one tapped before a look at the basket', [home, usual], { lastId: 'home' }, home],
  ['the tapped one', [home, usual], { tappedId: 'home' }, home],
  ['none, when the tapped one has gone', [home], { tappedId: 'usual' }, undefined],
])('the address that is billed is %s', (_, saved, change, chosen) => {
  expect(chosenAddress({ saved, takesUsual: true, ...change })).toBe(chosen);
});
