import { render, screen } from '@testing-library/react-native';
import { I18nService } from '#/i18n/I18nService';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { LoyaltyPointsEarnedView } from './LoyaltyPointsEarnedView';

test.each([
  [12, 1],
  [0, 0],
])('an order of %i points is told of %i times', async (loyaltyPoints, times) => {
  I18nService.init();
  await render(
    <LoyaltyPointsEarnedView
      isGuestUser={false}
      isLinked={false}
      loyaltyPoints={loyaltyPoints}
      isGcc
      loyaltyAccount={FunctionUtils.noop}
    />,
  );
  expect(screen.queryAllByText(/could earn you/)).toHaveLength(times);
});
