/*
 * Holds the steps that workflows share: reaching the engine, insisting on a decision and logging
 * failures. `decided` throws `NotOffered` for an answer that is not a `MonetateResponse`, and
 * `logs` records that error as info, which keeps an engine without decisions out of the error log.
 */
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ANONYMOUS } from '#/api/UserTokenRecord';
import { logger } from '#/utils/logger';
import type { RailAnswer } from './DefaultRecommendationEngine';
import { MonetateResponse } from './models/MonetateResponse';
import { NotOffered } from './NotOffered';
import { RecommendationsService } from './RecommendationsService';

/**
 * Has to be a function, because `initializeEngine` replaces the engine.
 */
export const engine = () => RecommendationsService.engine;

/** Fails where the engine in service makes no decisions. */
export function decided(answer: RailAnswer): MonetateResponse {
  if (answer instanceof MonetateResponse) return answer;
  throw new NotOffered('The engine has made no decision');
}

export const isCustomer = async (): Promise<boolean> =>
  (await HybrisAuthenticationService.getUserId()) !== ANONYMOUS;

/** The step that logs a failure, with what was asked about. */
export const logs = (message: string | undefined, error: Error, productId?: unknown) => () =>
  logger[error instanceof NotOffered ? 'info' : 'error']({
    ...(message && { message }),
    ...(productId !== undefined && { productId }),
    error,
  });
