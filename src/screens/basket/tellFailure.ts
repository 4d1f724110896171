import { AlertHelper } from '#/alerts/AlertHelper';
import { unexplainedFailure } from '#/alerts/unexplainedFailure';
import { HybrisUtils } from '#/api/HybrisUtils';

/** A toast with the shop's text for this message, and never an empty one. */
export const tellFailure = (message = ''): void =>
  AlertHelper.error({ title: HybrisUtils.apiErrorMessage(message) || unexplainedFailure() });
