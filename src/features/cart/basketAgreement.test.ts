import { startBasket } from '#/testing/startBasket';
import type { AnswerRule } from '../../../sandbox/answerRules';
import { plainGoods } from '../../../sandbox/cart/plainGoods';
import { promotions } from '../../../sandbox/catalogue/promotionOf';
import { random } from '../../../sandbox/catalogue/random';
import { ask } from '../ask';
import { UserActions } from '../user/UserActions';
import { BasketLines } from './BasketLines';
import { CartSelector } from './CartSelector';
import { WaitingLines } from './WaitingLines';

type Quantities = Record<string, number>;

const goods = [...plainGoods('orvellaae', 3), ...plainGoods('orvellaae', 3, promotions.pair)];

const calls = [
  { method: 'GET', path: '/carts/' },
  { method: 'POST', path: '/carts($|\\?)' },
  { method: 'POST', path: '/entries' },
  { method: 'PATCH', path: '/entries/' },
  { method: 'DELETE', path: '/entries/' },
];
const faults: readonly Partial<AnswerRule>[] = [
  { status: 500 },
  { drop: true },
  { loseAnswer: true },
  { delay: 30 },
];

const joined = (first: Quantities, second: Quantities): Quantities =>
  Object.fromEntries(
    Object.keys({ ...first, ...second }).map((code) => [
      code,
      Math.min(10, (first[code] ?? 0) + (second[code] ?? 0)),
    ]),
  );

test.each(['amber', 'birch', 'cedar', 'dune', 'ember', 'fern'])(
  'basket, badge and backend agree after every step of the run "%s"',
  async (seed) => {
    const chance = random(seed);
    const { store, sandbox, signIn, add, load, shown, held, basketAtRest } = await startBasket();
    let isCustomer = false;
    let expected: Quantities = {};
    let leftAtSignOut: Quantities = {};

    let waiting = {};
    const leaving = new WaitingLines((lines) => {
      waiting = lines;
    });

    /** As on the screen: the line waits, perhaps pressed twice, until it is called back or the step ends the wait. */
    const letGo = (code: string, isUndone: boolean) =>
      new Promise<unknown>((done, fail) => {
        const send = () => BasketLines.remove(store, code).then(done, fail);
        for (let press = chance.below(2); press < 2; press++) leaving.add(code, 'remove', 60_000, send);
        if (isUndone) done(leaving.undo(code));
      });

    /** Changes one product, and gives the quantities that the backend may then hold of it. */
    async function change(code: string): Promise<readonly number[]> {
      const before = expected[code] ?? 0;
      const count = 1 + chance.below(4);
      const worked = (done: Promise<unknown>) => done.then(Boolean, () => false);
      const [after, success] = chance.pick(
        before === 0
          ? [() => [count, worked(add(code, count).then(({ success }) => success))] as const]
          : [
              () => [before + count, worked(add(code, count).then(({ success }) => success))] as const,
              () => [count, worked(BasketLines.setQuantity(store, code, count))] as const,
              () => [0, worked(letGo(code, false))] as const,
              () => [before, worked(letGo(code, true))] as const,
            ],
      )();
      return (await success) ? [after] : [before, after];
    }

    async function changeShopper(): Promise<void> {
      if (isCustomer) await ask(store.dispatch, (callback) => UserActions.logoutUser({ callback }));
      else await signIn();
      [expected, leftAtSignOut] = isCustomer ? [{}, expected] : [joined(leftAtSignOut, expected), {}];
      isCustomer = !isCustomer;
    }

    for (let step = 0; step < 30; step++) {
      const luck = chance.next();
      if (luck < 0.08) {
        await sandbox.call('DELETE', '/carts');
        [expected, leftAtSignOut] = [{}, {}];
      }
      const isFaulty = chance.next() < 0.5;
      if (isFaulty)
        await sandbox.answer({ ...chance.pick(calls), ...chance.pick(faults), times: 1 + chance.below(2) });

      const codes = luck > 0.8 ? [] : chance.shuffled(goods).slice(0, 1 + chance.below(4));
      const changes = codes.map(change);
      const sent = leaving.sendAll();
      expect(codes.filter((code) => leaving.undo(code))).toEqual([]); // too late now
      const [possible] = await Promise.all([Promise.all(changes), sent]);
      expect(waiting).toEqual({});
      if (codes.length === 0) await changeShopper();
      await basketAtRest();

      // An error on the screen is a true answer too: the shopper then tries again.
      await sandbox.answerAsUsual();
      if (isFaulty && CartSelector.getCartError(store.getState())) await load();

      const basket = await shown();
      const backend = await held();
      expect({ step, basket }).toEqual({ step, basket: backend });
      expect(CartSelector.getCartError(store.getState())).toBe('');
      expect(CartSelector.getUnitCount(store.getState())).toBe(
        Object.values(backend).reduce((a, b) => a + b, 0),
      );
      for (const code of goods)
        expect(possible[codes.indexOf(code)] ?? [expected[code] ?? 0]).toContain(backend[code] ?? 0);
      expected = backend;
    }
  },
);
