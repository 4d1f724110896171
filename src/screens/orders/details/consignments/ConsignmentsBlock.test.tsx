import { render, screen } from '@testing-library/react-native';
import { OrderDetails } from '#/features/order/models/OrderDetails';
import { I18nService } from '#/i18n/I18nService';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ConsignmentsBlock } from './ConsignmentsBlock';

beforeAll(() => I18nService.init());

const one = 'You’ll receive your order in one delivery';
const two = 'You’ll receive your order in 2 deliveries';

test.each([
  ['Shipped', ['Shipped', 'CANCELLED'], [one, 'Cancelled']],
  ['Shipped', ['Returned', 'Shipped', 'Delivered'], [two, 'Returned']],
  ['Shipped', ['Delivered', 'Cancelled'], ['Cancelled']],
  ['Processing', ['Cancelled', 'Cancelled'], ['Cancelled', 'Cancelled']],
  ['Processing', [], [one]],
  ['Delivered', ['Delivered', 'Cancelled'], ['It is Delivered', 'Cancelled']],
  ['Cancelled', ['Cancelled', 'Returned'], ['It is Cancelled', 'Returned']],
  ['Cancelled', [], ['It is Cancelled']],
])('an order that is %s, with parcels %j, tells %j', async (progressStatus, parcels, told) => {
  const consignments = parcels.map((progress) => ({ progressStatus: progress, entries: [] }));
  const record = { progressStatus, statusDisplay: `It is ${progressStatus}`, consignments };
  await render(<ConsignmentsBlock order={ObjectMapper.deserialize(OrderDetails, record)} />);
  const words = screen.queryAllByText(/^(Cancelled|Returned)$/);
  expect([...screen.queryAllByRole('heading'), ...words].map(({ children }) => children.join(''))).toEqual(
    told,
  );
});
