/*
 * Connects account actions to the backend: the wallet, payment cards, addresses, referrals and
 * billing addresses. Most entries give `shopperRequest` three functions: the request, the actions
 * that follow its result, and the actions that follow its failure. Card and address requests go
 * through a shared turn object for their list, so fetches and changes of one list are coordinated.
 * Callers that passed an `onCallback` are told the outcome through `tell`, next to the actions
 * that update the store.
 */
import { AlertHelper } from '#/alerts/AlertHelper';
import { inBody, userCall } from '#/api/commerceCall';
import { UserRepository } from '#/api/UserRepository';
import { StoreProviderService } from '#/events/StoreProviderService';
import { ClickEvents } from '../recommendations/ClickEvents';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { ShopperTurns } from '../ShopperTurns';
import { every, latest, run, shopperRequest, tell, wait, waitForShopper } from '../workflow';
import { UserActions as A } from './UserActions';

/**
 * The query that card and address calls share; some add to it, such as `defaultAddress` or
 * `addressType`.
 */
const usual = { fields: 'DEFAULT' };

/**
 * Changes of cards use `run` and fetches use `read` on this one object. A new card request that
 * went around it would lose its place among them.
 */
const cardTurns = new ShopperTurns();
/**
 * Separate from the cards, so the two lists do not hold each other up. The billing workflow below
 * reads the addresses through it as well.
 */
const addressTurns = new ShopperTurns();

/**
 * The answer to callers after a change that went through.
 */
const succeeded = { status: true, message: 'success' };
/**
 * For a list with at least one entry. `isEmpty` is there so that callers can tell the three
 * outcomes of a fetch apart.
 */
const fetched = { status: true, message: 'successfully fetched', isEmpty: false };
/**
 * An empty list is reported with `status` false although the request succeeded. Only `isEmpty`
 * separates it from a failure, which has `isEmpty` false.
 */
const empty = (message: string) => ({ status: false, message, isEmpty: true });
/**
 * Carries no `isEmpty`; the list fetches add it themselves.
 */
const failed = ({ message }: Error) => ({ status: false, message });

/** No message: another shopper has taken over, who is not concerned. */
const toast = (message: string) => () => {
  if (message) AlertHelper.error({ title: message });
};

/** What failed may have been done all the same, or was refused because another phone has changed the list. */
const lookAgain = (message: string, fetch: typeof A.fetchUserAddresses) =>
  message ? [fetch({ isLook: true })] : [];

/**
 * Decides whether a failed fetch is shown. When a look after a failed change fails too and the
 * store still holds, say, three addresses, the result is '' and the list stays on show. With no
 * entries, or for a fetch that was no look, the message is kept so that the screen can offer
 * another try.
 */
const listError = (list: 'addresses' | 'payments', { message }: Error, isLook = false): string =>
  isLook && StoreProviderService.getStore()?.getState().user[list].length ? '' : message;

/**
 * Reports a click by its name; used after an address was added or updated.
 */
const clicked = (name: string) => RecommendationActions.sendRecommendationClickEvent({ name });

/**
 * Fetches are registered with `latest`, as only the newest answer matters, and changes with
 * `every`, so that a second change does not cancel the first. Setting a default, adding or
 * updating an address fetches the list again on success, and also after a failure that has a
 * message. A changed card status needs no fetch on success, because its answer already is the
 * list. Deleting sends no fetch of its own.
 */
export const accountWorkflow = [
  latest(
    A.fetchWalletTransactions,
    shopperRequest(
      async (durationInMonths) =>
        UserRepository.getWalletTransactionDetails(await userCall({ durationInMonths })),
      (statement) => [A.fetchWalletTransactionsSuccess(statement)],
      ({ message }) => [A.fetchWalletTransactionsFailure(message)],
    ),
  ),
  latest(
    A.fetchWallet,
    shopperRequest(
      async () => UserRepository.getWallet(await userCall()),
      (wallet) => [A.fetchWalletSuccess(wallet), A.fetchWalletTransactions(1)],
      ({ message }) => [A.fetchWalletFailure(message)],
    ),
  ),

  latest(
    A.fetchUserPayment,
    shopperRequest(
      () => cardTurns.read(async () => UserRepository.getPayments(await userCall(usual))),
      (cards, payload) => [
        A.fetchUserPaymentSuccess(cards),
        ...(cards.length ? [A.updateUserPaymentSuccess(cards)] : []),
        tell(payload?.onCallback, cards.length ? fetched : empty('no payment card')),
      ],
      (error, payload) => [
        A.fetchUserPaymentFailure(listError('payments', error, payload?.isLook)),
        tell(payload?.onCallback, { ...failed(error), isEmpty: false }),
      ],
    ),
  ),
  every(
    A.updatePaymentCardStatus,
    shopperRequest(
      (id = '') =>
        cardTurns.run(async () => {
          // Kept in a variable because it serves twice: with `inBody` for the change, and as it
          // stands for fetching the cards.
          const call = await userCall(usual, { id });
          // The change and the fetch that may follow it share one turn, so the list returned is
          // the one read after this change.
          const answer = await UserRepository.updatePaymentCardStatus(inBody(call));
          // The backend may confirm the change without listing the cards.
          return Array.isArray(answer) ? answer : UserRepository.getPayments(call);
        }),
      (cards) => [A.updatePaymentCardStatusSuccess(cards)],
      ({ message }) => [
        A.updatePaymentCardStatusFailure(message),
        toast(message),
        ...lookAgain(message, A.fetchUserPayment),
      ],
    ),
  ),
  every(
    A.deletePaymentCard,
    shopperRequest(
      ({ id }) => cardTurns.run(async () => UserRepository.deletePaymentCard(await userCall(usual, { id }))),
      (_, { onCallback }) => [tell(onCallback, succeeded), A.deletePaymentCardSuccess()],
      (error, { onCallback }) => [A.deletePaymentCardFailure(error.message), tell(onCallback, failed(error))],
    ),
  ),

  latest(
    A.fetchUserAddresses,
    shopperRequest(
      () => addressTurns.read(async () => UserRepository.getAddress(await userCall(usual))),
      (addresses, payload) => [
        A.fetchUserAddressesSuccess(addresses),
        tell(payload?.onCallback, addresses.length ? fetched : empty('no address')),
      ],
      (error, payload) => [
        A.fetchUserAddressesFailure(listError('addresses', error, payload?.isLook)),
        tell(payload?.onCallback, { ...failed(error), isEmpty: false }),
      ],
    ),
  ),
  every(
    A.setDefaultAddress,
    shopperRequest(
      (addressId = '') =>
        addressTurns.run(async () =>
          UserRepository.setDefaultAddress(
            inBody(await userCall({ ...usual, defaultAddress: true }, { addressId })),
          ),
        ),
      (address) => [A.setDefaultAddressSuccess(address), A.fetchUserAddresses()],
      ({ message }) => [
        A.setDefaultAddressFailure(message),
        toast(message),
        ...lookAgain(message, A.fetchUserAddresses),
      ],
    ),
  ),
  every(
    A.deleteAddress,
    shopperRequest(
      ({ id }) => addressTurns.run(async () => UserRepository.deleteAddress(await userCall(usual, { id }))),
      (_, { onCallback }) => [tell(onCallback, succeeded), A.deleteAddressSuccess()],
      (error, { onCallback }) => [A.deleteAddressFailure(error.message), tell(onCallback, failed(error))],
    ),
  ),
  every(
    A.addUserAddress,
    shopperRequest(
      ({ data }) =>
        addressTurns.run(async () => UserRepository.addAddress({ ...(await userCall(usual)), data })),
      (address, { onCallback }) => [
        clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_ADD_ADDRESS),
        A.addUserAddressSuccess(),
        A.fetchUserAddresses(),
        tell(onCallback, { ...succeeded, address }),
      ],
      (error, { onCallback }) => [
        A.addUserAddressFailure(error.message),
        ...lookAgain(error.message, A.fetchUserAddresses),
        tell(onCallback, failed(error)),
      ],
    ),
  ),
  every(
    A.updateAddress,
    shopperRequest(
      ({ id: addressId, data: { data } }) =>
        addressTurns.run(async () =>
          UserRepository.updateAddress(inBody(await userCall(data, { addressId }))),
        ),
      (_, { data: { onCallback } }) => [
        clicked(ClickEvents.SIMPLIFIED_AREA_SELECTOR_UPDATE_ADDRESS),
        A.updateAddressSuccess(),
        A.fetchUserAddresses(),
        tell(onCallback, { status: true, message: 'successfully updated' }),
      ],
      (error, { data: { onCallback } }) => [
        A.updateAddressFailure(error.message),
        ...lookAgain(error.message, A.fetchUserAddresses),
        tell(onCallback, failed(error)),
      ],
    ),
  ),

  latest(
    A.fetchUserReferral,
    shopperRequest(
      async ({ pageId }) => UserRepository.getUserReferrals(await userCall({ pageId })),
      (referral) => [A.fetchUserReferralSuccess(referral)],
      ({ message }) => [A.fetchUserReferralFailure(message)],
    ),
  ),
  latest(A.getBillingAddresses, function* ({ addressType, onCallback }) {
    // Written out instead of using `shopperRequest`, because two requests in a row lead to one
    // outcome and the first result is stored before the second is asked for.
    try {
      // Prepared once, so both requests go out with the same path and query parameters.
      const { pathParams, params } = yield* wait(userCall(usual));
      const addresses = yield* waitForShopper(
        addressTurns.read(() => UserRepository.getAddress({ pathParams, params })),
      );
      // Stored at once: if the billing request below fails, the fresh addresses stay in the state
      // and only the billing part counts as failed.
      yield* run([A.fetchUserAddressesSuccess(addresses)]);
      // Adds `addressType` to the usual query and runs outside the address turns.
      const billing = yield* waitForShopper(
        UserRepository.getBillingAddress({ pathParams, params: { ...params, addressType } }),
      );
      // The store is updated before the caller is told, so a callback that reads the state finds
      // the billing addresses.
      yield* run([A.getBillingAddressesSuccess(billing), tell(onCallback, succeeded)]);
    } catch (error) {
      const { message } = error as Error;
      // Reached from a failure of either request. Here the caller hears first, and the error is
      // stored after that.
      yield* run([tell(onCallback, { status: false, message }), A.getBillingAddressesFailure(message)]);
    }
  }),
];
