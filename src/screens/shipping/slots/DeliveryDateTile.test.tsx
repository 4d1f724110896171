import { render, screen } from '@testing-library/react-native';
import { DeliverySlot } from '#/features/shipping/models/DeliverySlot';
import { Slot } from '#/features/shipping/models/Slot';
import { I18nService } from '#/i18n/I18nService';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { DeliveryDateTile } from './DeliveryDateTile';

test.each([
  ['with a window can be chosen, at its price', [new Slot('12:00', '09:00', 1)], true],
  ['without windows can be neither chosen nor paid for', [], false],
])('an express day %s', async (_, windows, isOffered) => {
  I18nService.init();
  await render(
    <DeliveryDateTile
      day={new DeliverySlot('2099-03-05', 'E', windows)}
      isSelected={false}
      isToday={false}
      expressDelivery="AED 90"
      onPress={FunctionUtils.noop}
    />,
  );
  expect(screen.getByRole('button', { disabled: !isOffered })).toBeVisible();
  expect(screen.queryAllByText('AED 90')).toHaveLength(isOffered ? 1 : 0);
});
