/*
 * Checks that delivery charges stay in the store once loaded, and that a charge reads correctly in
 * both writing directions.
 */
import { ConfigHelper } from '#/config/ConfigHelper';
import { CommonActions } from '#/events/CommonActions';
import { I18nService } from '#/i18n/I18nService';
import { ConceptActions as A } from './ConceptActions';
import { conceptReducer } from './ConceptReducer';
import { ConceptSelectors } from './ConceptSelectors';
import { initialConceptState } from './ConceptState';
import { DeliveryData, ShippingChargeDetails } from './models/DeliveryData';

const charge = (storedValue: string) => new ShippingChargeDetails({ storedValue });

test('charges outlive a failure and a sign-out', () => {
  const shippingChargeDetails = [charge('Free')];
  // Success, a new start, a failure and a user reset in a row: none of the later three may clear
  // the charges, which do not belong to the shopper.
  const concept = [
    A.getDeliveryAndReturnSuccess(new DeliveryData({ shippingChargeDetails })),
    A.getDeliveryAndReturn(),
    A.getDeliveryAndReturnFailure('no'),
    CommonActions.resetUserState(),
  ].reduce(conceptReducer, initialConceptState);
  expect(ConceptSelectors.getDeliveryAndReturn({ concept })).toEqual(
    new DeliveryData({ shippingChargeDetails }),
  );
  // The failure ends the loading, and its message outlasts the reset too.
  expect(concept).toMatchObject({ loaders: { delivery: false }, error: { delivery: 'no' } });
});

// Only charges with figures get the currency, before them in English and after them in Arabic; a
// word such as 'Free' stays as it is.
test.each([
  ['25', 'AED 25', '25 AED'],
  ['10-20', 'AED 10-20', '10-20 AED'],
  ['Free', 'Free', 'Free'],
  ['', '', ''],
])('a charge of "%s" reads "%s", in Arabic "%s"', (value, english, arabic) => {
  jest.spyOn(ConfigHelper, 'getLocalisedCurrencyCode').mockReturnValue('AED');
  // `isRTL` is a getter, so the spy must name 'get'.
  const isRTL = jest.spyOn(I18nService, 'isRTL', 'get').mockReturnValue(false);
  expect(charge(value).value).toBe(english);
  isRTL.mockReturnValue(true);
  expect(charge(value).value).toBe(arabic);
});
