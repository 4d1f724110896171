import { userCall } from '#/api/commerceCall';
import { ShopperTurns } from '../ShopperTurns';
import { every, latest, request, shopperRequest, tell } from '../workflow';
import { OrderActions as A } from './OrderActions';
import { OrderRepository } from './OrderRepository';
import { OrderService } from './OrderService';

const usual = { fields: 'DEFAULT' };
const ratingTurns = new ShopperTurns();

/** What is asked and told about orders once they are placed. */
export const orderWorkflow = [
  latest(
    A.getOrderHistory,
    shopperRequest(
      async (query) => OrderRepository.getOrderHistory(await userCall(query ?? usual)),
      (history) => [A.getOrderHistorySuccess(history)],
      ({ message }) => [A.getOrderHistoryFailure(message)],
    ),
  ),
  // An order whose screen was closed must not turn up on the screen of the next.
  latest(
    A.getOrderDetails,
    shopperRequest(
      ({ orderId }) => OrderService.getOrderDetails(orderId),
      (details, { onCallback }) => [A.getOrderDetailsSuccess(details), tell(onCallback, { success: true })],
      ({ message }, { onCallback }) => [
        A.getOrderDetailsFailure(message),
        tell(onCallback, { success: false }),
      ],
    ),
  ),
  every(
    A.createCancelReturnForOrder,
    shopperRequest(
      (wanted) => OrderService.cancelOrReturn(wanted),
      ({ order, success }, { onCallback }) => [
        A.createCancelReturnForOrderSuccess(order),
        tell(onCallback, { success }),
      ],
      ({ message }, { onCallback }) => [
        A.createCancelReturnForOrderFailure(message),
        tell(onCallback, { success: false }),
      ],
    ),
  ),
  every(
    A.getRatingCategories,
    request(
      async () => OrderRepository.getRatingCategories(await userCall(usual)),
      (nps) => [A.getRatingCategoriesSuccess(nps)],
      ({ message }) => [A.getRatingCategoriesFailure(message)],
    ),
  ),
  every(
    A.submitNPSDetails,
    request(
      ({ details }) =>
        ratingTurns.run(async () =>
          OrderRepository.submitNPSRating({ ...(await userCall(usual)), data: details }),
        ),
      ({ status }, { onCallback }) => [tell(onCallback, status === 'SUCCESS')],
      ({ message }, { onCallback }) => [tell(onCallback, false), A.getRatingCategoriesFailure(message)],
    ),
  ),
  every(
    A.resendGiftCardActivationEmail,
    shopperRequest(
      async ({ orderCode, cartEntryNumber }) =>
        OrderRepository.resendGiftCardActivationEmail(await userCall(usual, { orderCode, cartEntryNumber })),
      ({ status }, { onCallback }) => [
        A.resendGiftCardActivationEmailSuccess(),
        tell(onCallback, { success: Boolean(status) }),
      ],
      ({ message }, { onCallback }) => [
        A.resendGiftCardActivationEmailFailure(message),
        tell(onCallback, { success: false }),
      ],
    ),
  ),
];
