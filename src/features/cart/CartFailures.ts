import { ApiClientError } from '#/http/ApiClientError';
import { HttpStatusCode } from '#/http/HttpConstants';
import { HybrisErrorTypes } from '#/http/HybrisConstants';
import { isBackendsNo } from '#/http/isBackendsNo';
import { isBreakdown } from '#/http/isBreakdown';
import { saysNothingWasDone } from '#/http/saysNothingWasDone';
import { I18nService } from '#/i18n/I18nService';

const detailsOf = (error: unknown) => (error instanceof ApiClientError ? error.details : undefined);

const notToBeHad = ['NOSTOCK', 'BUNDLEPROMOTION.NOTAVAILABLE'];

/** What a failed call says about the basket. */
export const CartFailures = {
  isBadRequest: (error: unknown): boolean => detailsOf(error)?.statusCode === HttpStatusCode.BadRequest,
  /** The backend has no use for this basket, for whatever reason. */
  isCartError: (error: unknown): boolean =>
    CartFailures.isBadRequest(error) && detailsOf(error)?.errorType === HybrisErrorTypes.CartError,
  isCartNotFoundError: (error: unknown): boolean =>
    CartFailures.isCartError(error) &&
    detailsOf(error)?.errors?.[0]?.reason === HybrisErrorTypes.CartNotFound,
  /** The shop takes no more calls. Without a line the status is the same, but nothing was answered. */
  isShopBusy(error: unknown): boolean {
    const { statusCode, original } = detailsOf(error) ?? {};
    return statusCode === HttpStatusCode.ServiceUnavailable && original !== undefined;
  },
  isBackendsNo,
  isBreakdown,
  saysNothingWasDone,
  /** Whether the status of an addition says that nothing was added, although the call succeeded. */
  isNotToBeHad: (status: unknown): boolean =>
    typeof status === 'string' && notToBeHad.includes(status.toUpperCase()),
  /** For an answer that came, but without what was asked for. */
  unusable: (): Error => new Error(I18nService.t('common:genericError')),
};
