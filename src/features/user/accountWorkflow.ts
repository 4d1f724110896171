import { CommonService } from '#/api/CommonService';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ClickEvents } from '../recommendations/ClickEvents';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { latest, run, shopperRequest, tell, wait, waitForShopper } from '../workflow';
import { UserActions as A } from './UserActions';

const appId = () => ({ appId: ConfigHelper.getAppId() });
const defaultFields = () => ({ ...appId(), fields: 'DEFAULT' });
const userPath = () => CommonService.getUserBasePathParams();

const succeeded = { status: true, message: 'success' };
const fetched = { status: true, message: 'successfully fetched', isEmpty: false };
const empty = (message: string) => ({ status: false, message, isEmpty: true });
const failed = ({ message }: Error) => ({ status: false, message });

const clicked = (name: string) => RecommendationActions.sendRecommendationClickEvent({ name });

export const accountWorkflow = [
  latest(
    A.fetchWalletTransactions,
    shopperRequest(
      async (durationInMonths) =>
        UserRepository.getWalletTransactionDetails({
          pathParams: await userPath(),
          params: { ...appId(), durationInMonths },
        }),
      (statement) => [A.fetchWalletTransactionsSuccess(statement)],
      ({ message }) => [A.fetchWalletTransactionsFailure(message)],
    ),
  ),
  latest(
    A.fetchWallet,
    shopperRequest(
      async () => UserRepository.getWallet({ pathParams: await userPath(), params: appId() }),
      (wallet) => [A.fetchWalletSuccess(wallet), A.fetchWalletTransactions(1)],
      ({ message }) => [A.fetchWalletFailure(message)],
    ),
  ),

  latest(
    A.fetchUserPayment,
    shopperRequest(
      async () => UserRepository.getPayments({ pathParams: await userPath(), params: defaultFields() }),
      (cards, payload) => [
        A.fetchUserPaymentSuccess(cards),
        ...(cards.length ? [A.updateUserPaymentSuccess(cards)] : []),
        tell(payload?.onCallback, cards.length ? fetched : empty('no payment card')),
      ],
      (error, payload) => [
        A.fetchUserPaymentFailure(error.message),
        tell(payload?.onCallback, { ...failed(error), isEmpty: false }),
      ],
    ),
  ),
  latest(
    A.updatePaymentCardStatus,
    shopperRequest(
      async (id = '') => {
        const pathParams = { ...(await userPath()), id };
        const answer = await UserRepository.updatePaymentCardStatus({ pathParams, data: defaultFields() });
        // The backend may confirm the change without listing the cards.
        return Array.isArray(answer)
          ? answer
          : UserRepository.getPayments({ pathParams, params: defaultFields() });
      },
      (cards) => [A.updatePaymentCardStatusSuccess(cards)],
      ({ message }) => [A.updatePaymentCardStatusFailure(message)],
    ),
  ),
  latest(
    A.deletePaymentCard,
    shopperRequest(
      async ({ id }) =>
        UserRepository.deletePaymentCard({
          pathParams: { ...(await userPath()), id },
          params: defaultFields(),
        }),
      (_, { onCallback }) => [tell(onCallback, succeeded), A.deletePaymentCardSuccess()],
      (error, { onCallback }) => [A.deletePaymentCardFailure(error.message), tell(onCallback, failed(error))],
    ),
  ),

  latest(
    A.fetchUserAddresses,
    shopperRequest(
      async () => UserRepository.getAddress({ pathParams: await userPath(), params: defaultFields() }),
      (addresses, payload) => [
        A.fetchUserAddressesSuccess(addresses),
        tell(payload?.onCallback, addresses.length ? fetched : empty('no address')),
      ],
      (error, payload) => [
        A.fetchUserAddressesFailure(error.message),
        tell(payload?.onCallback, { ...failed(error), isEmpty: false }),
      ],
    ),
  ),
  latest(
    A.setDefaultAddress,
    shopperRequest(
      async (addressId = '') =>
        UserRepository.setDefaultAddress({
          pathParams: { ...(await userPath()), addressId },
          data: { ...defaultFields(), defaultAddress: true },
        }),
      (address) => [A.setDefaultAddressSuccess(address), A.fetchUserAddresses()],
      ({ message }) => [A.setDefaultAddressFailure(message)],
    ),
  ),
  latest(
    A.deleteAddress,
    shopperRequest(
      async ({ id }) =>
        UserRepository.deleteAddress({
          pathParams: { ...(await userPath()), id },
          params: defaultFields(),
        }),
      (_, { onCallback }) => [tell(onCallback, succeeded), A.deleteAddressSuccess()],
      (error, { onCallback }) => [A.deleteAddressFailure(error.message), tell(onCallback, failed(error))],
    ),
  ),
  latest(
    A.addUserAddress,
    shopperRequest(
      async ({ data }) =>
        UserRepository.addAddress({ pathParams: await userPath(), params: defaultFields(), data }),
      (address, { onCallback }) => [
        clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS),
        A.addUserAddressSuccess(),
        A.fetchUserAddresses(),
        tell(onCallback, { ...succeeded, address }),
      ],
      (error, { onCallback }) => [A.addUserAddressFailure(error.message), tell(onCallback, failed(error))],
    ),
  ),
  latest(
    A.updateAddress,
    shopperRequest(
      async ({ id: addressId, data: { data } }) =>
        UserRepository.updateAddress({
          pathParams: { ...(await userPath()), addressId },
          data: { ...data, ...appId() },
        }),
      (_, { data: { onCallback } }) => [
        clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS),
        A.updateAddressSuccess(),
        A.fetchUserAddresses(),
        tell(onCallback, { status: true, message: 'successfully updated' }),
      ],
      (error, { data: { onCallback } }) => [
        A.updateAddressFailure(error.message),
        tell(onCallback, failed(error)),
      ],
    ),
  ),

  latest(
    A.fetchUserReferral,
    shopperRequest(
      async ({ pageId }) =>
        UserRepository.getUserReferrals({ pathParams: await userPath(), params: { ...appId(), pageId } }),
      (referral) => [A.fetchUserReferralSuccess(referral)],
      ({ message }) => [A.fetchUserReferralFailure(message)],
    ),
  ),
  latest(A.getBillingAddresses, function* ({ addressType, onCallback }) {
    try {
      const pathParams = yield* wait(userPath());
      const params = defaultFields();
      const addresses = yield* waitForShopper(UserRepository.getAddress({ pathParams, params }));
      yield* run([A.fetchUserAddressesSuccess(addresses)]);
      const billing = yield* waitForShopper(
        UserRepository.getBillingAddress({ pathParams, params: { ...params, addressType } }),
      );
      yield* run([A.getBillingAddressesSuccess(billing), tell(onCallback, succeeded)]);
    } catch (error) {
      const { message } = error as Error;
      yield* run([tell(onCallback, { status: false, message }), A.getBillingAddressesFailure(message)]);
    }
  }),
];
