import { render, screen } from '@testing-library/react-native';
import { OrderDetails } from '#/features/order/models/OrderDetails';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';
import { aed } from '#/testing/cartRecords';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { RefundBlock } from './RefundBlock';

beforeAll(() => I18nService.init());

test('a refund tells to its last line why money was kept back', async () => {
  const refundData = {
    totalRefundAmount: aed(284),
    ...{ pgRefundMode: 'CREDIT_CARD', pgRefundAmount: aed(184), myCreditAmount: aed(100) },
    ...{ chargedDelivery: aed(19), totalLoyaltyReversalAmount: aed(4) },
  };
  const locale = { isRegionGCC: true, getCurrencySymbol: () => 'AED' } as Locale;
  await render(
    <RefundBlock order={ObjectMapper.deserialize(OrderDetails, { refundData })} locale={locale} />,
  );
  expect(screen.getByText(/balance was too low/).props.numberOfLines).toBeUndefined();
});
