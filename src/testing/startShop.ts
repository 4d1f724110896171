import type { Store } from 'redux';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { type AppState, createStore } from '#/app/store';
import { BootUpSystemService } from '#/boot/BootUpSystemService';
import '#/boot/rootSaga'; // compiled with the test's file, outside its time limit
import { StoreProviderService } from '#/events/StoreProviderService';
import { ask } from '#/features/ask';
import { basketAtRest as untilBasketRests } from '#/features/cart/basketAtRest';
import { UserActions } from '#/features/user/UserActions';
import { I18nService } from '#/i18n/I18nService';
import { LocaleService } from '#/i18n/LocaleService';
import { shopper } from '../../sandbox/customers';
import { connectPhone } from './connectPhone';

interface Shopper {
  readonly concept?: string;
  readonly country?: string;
  readonly language?: 'en' | 'ar';
  /** The sandbox's customer unless said otherwise. */
  readonly isCustomer?: boolean;
}

/** The real store and workflows, booted against the sandbox, with somebody signed in. */
export async function startShop({
  concept,
  country = 'ae',
  language = 'en',
  isCustomer = true,
}: Shopper = {}) {
  const sandbox = await connectPhone({ CONCEPT: concept, REGION: country === 'in' ? 'in' : undefined });
  await LocaleService.setLocale({ country, language });
  I18nService.init();
  const store = createStore() as Store<AppState>;
  StoreProviderService.init(() => store);
  await BootUpSystemService.boot();

  /** Signs a customer in, as the sign-in screen does. */
  async function signIn({ email, password }: { email: string; password: string } = shopper): Promise<void> {
    const token = await HybrisAuthenticationService.loginWithCredentials(email, password);
    if (token)
      await ask(store.dispatch, (authCallback) => UserActions.saveUserToken({ token, authCallback }));
    await basketAtRest();
  }

  /** Waits until the store says so. */
  const until = (holds: (state: AppState) => unknown): Promise<void> =>
    new Promise((done) => {
      const look = () => {
        if (!holds(store.getState())) return;
        stop();
        done();
      };
      const stop = store.subscribe(look);
      look();
    });

  const basketAtRest = () => untilBasketRests(store);

  await ask(store.dispatch, (callback) => UserActions.loginGuest({ callback }));
  await basketAtRest();
  if (isCustomer) await signIn();
  return { store, sandbox, signIn, until, basketAtRest };
}
