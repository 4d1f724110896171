import { AlertHelper } from '#/alerts/AlertHelper';
import { unexplainedFailure } from '#/alerts/unexplainedFailure';
import { HybrisUtils } from '#/api/HybrisUtils';

/** A toast with the shop's text for this message, never an empty one, and the products that it is about. */
export const tellFailure = (message = '', products: readonly string[] = []): void =>
  AlertHelper.error({
    title: HybrisUtils.apiErrorMessage(message) || unexplainedFailure(),
    message: products.join('\n'),
  });
