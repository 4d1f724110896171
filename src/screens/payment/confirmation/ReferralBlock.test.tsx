import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '#/app/store';
import { ConfigHelper } from '#/config/ConfigHelper';
import { UserActions } from '#/features/user/UserActions';
import { ReferralTransaction } from '#/models/ReferralTransaction';
import { ReferralBlock } from './ReferralBlock';

jest.mock('#/navigation/AppNavigation', () => ({ useAppNavigation: jest.fn() }));

test.each([
  ['is led to the page about referrals', 'https://shop.example/refer-a-friend', 1],
  ['sees no link where the shop has no such page', '', 0],
])('a guest %s', (_, page, links) => {
  ConfigHelper.config = { thankYouPageReferralLearnMore: page };
  const store = createStore();
  store.dispatch(UserActions.fetchUserReferralSuccess(new ReferralTransaction()));
  render(
    <Provider store={store}>
      <ReferralBlock isGuestUser />
    </Provider>,
  );
  expect(screen.getByText(/shopping credit/)).toBeTruthy();
  expect(screen.queryAllByRole('link', { name: 'Learn more' }).length).toBe(links);
});
