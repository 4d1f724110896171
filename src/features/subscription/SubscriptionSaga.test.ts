import { startShop } from '#/testing/startShop';
import { ask } from '../ask';
import { SubscriptionActions as A } from './SubscriptionActions';
import { SubscriptionSelector } from './SubscriptionSelector';

async function openNewsletters() {
  const { store, sandbox, until } = await startShop();
  const brands = () => SubscriptionSelector.getSubscription(store.getState())?.conceptSubscriptions ?? [];
  async function fetchTicked(): Promise<string[]> {
    store.dispatch(A.fetchSubscriptions());
    await until((state) => !SubscriptionSelector.getSubscriptionLoading(state));
    return brands().flatMap(({ isSelected, conceptCode }) => (isSelected ? [conceptCode] : []));
  }
  const communications = () => brands().map((brand) => brand.subscriptionPayload);
  const send = () =>
    ask(store.dispatch, (onCallback) =>
      A.updateSubscriptions({ communications: communications(), onCallback }),
    );
  await fetchTicked();
  return { store, sandbox, brands, fetchTicked, send };
}

test('ticks count once they are sent, and two taps on the same drawn row flip it once', async () => {
  const { store, brands, fetchTicked, send } = await openNewsletters();
  const [orvella, nimbra] = brands();
  store.dispatch(A.toggleConceptSubscription(nimbra));
  expect(await fetchTicked()).toEqual(['ORVELLA']);

  for (const tapped of [orvella, nimbra, nimbra]) store.dispatch(A.toggleConceptSubscription(tapped));
  expect(await send()).toEqual({ status: true, message: '' });
  expect(await fetchTicked()).toEqual(['NIMBRA']);
});

test.each([
  [{ body: { subscriptionResult: false } }, ''],
  [{ status: 400 }, expect.stringMatching(/./)],
])('an update answered with %j is no success', async (answer, message) => {
  const { sandbox, send } = await openNewsletters();
  await sandbox.answer({ path: 'updateSubscriptions', ...answer });
  expect(await send()).toEqual({ status: false, message });
});
