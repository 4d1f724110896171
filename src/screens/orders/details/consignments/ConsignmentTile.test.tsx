import { render, screen } from '@testing-library/react-native';
import { I18nService } from '#/i18n/I18nService';
import { ConsignmentTile } from './ConsignmentTile';

beforeAll(() => I18nService.init());

test.each([
  ['https://courier.example/TX1', 1],
  [' ', 0], // how an order reads whose courier has no page
])('a parcel with the address "%s" has %d buttons to follow it', (url, count) => {
  render(
    <ConsignmentTile
      entry={1}
      progress="Shipped"
      totalStatuses={[]}
      consignmentTrackingId="TX1"
      consignmentTrackingUrl={url}
    />,
  );
  expect(screen.queryAllByText('Track order')).toHaveLength(count);
});
