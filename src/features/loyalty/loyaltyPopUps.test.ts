import { ConfigHelper } from '#/config/ConfigHelper';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { startShop } from '#/testing/startShop';
import { ask } from '../ask';
import { UserActions } from '../user/UserActions';
import { LoyaltyService } from './LoyaltyService';
import { loyaltyPopUps } from './loyaltyPopUps';

afterEach(() => jest.restoreAllMocks());

test.each([
  [false, 1],
  [true, 0],
])('signed out before the look-up answers: %s; pop-ups: %d', async (signsOut, popUps) => {
  const { store, sandbox, signIn } = await startShop({ isCustomer: false });
  await sandbox.call('PATCH', '/loyalty', { memberLinkingStatus: 'UNLINKED' });
  await signIn();
  jest.spyOn(ConfigHelper, 'shouldEnableVeloraPopupFlowChanges').mockReturnValue(true);
  const lookUp = LoyaltyService.lookUpLoyaltyAccount;
  jest.spyOn(LoyaltyService, 'lookUpLoyaltyAccount').mockImplementation(async () => {
    const answer = await lookUp();
    if (signsOut) await ask(store.dispatch, (callback) => UserActions.logoutUser({ callback }));
    return answer;
  });
  const navigate = jest.fn();
  const isAnswered = await new Promise((done) =>
    loyaltyPopUps.presentLoyaltyPopUpViewIfNeeded({ navigate } as unknown as AppNavigation, done),
  );
  expect(isAnswered).toBe(true);
  expect(navigate).toHaveBeenCalledTimes(popUps);
});
