import { Address } from '#/models/Address';
import { chosenAddress } from './addressRules';

const [home, usual] = [new Address({ id: 'home' }), new Address({ id: 'usual', isDefaultAddress: true })];

test.each([
  ['the default one', [home, usual], {}, usual],
  ['none, while the default one is not listed', [home], {}, undefined],
  ['none, after the default one was refused', [home, usual], { takesDefault: false }, undefined],
  ['the first, once home delivery was asked for', [home, usual], { takesFirst: true }, home],
  ['the tapped one', [home, usual], { takesFirst: true, tappedId: 'usual' }, usual],
  ['none, when the tapped one has gone', [home], { takesFirst: true, tappedId: 'usual' }, undefined],
])('the address that is billed is %s', (_, listed, change, chosen) => {
  expect(chosenAddress({ listed, takesFirst: false, takesDefault: true, ...change })).toBe(chosen);
});
