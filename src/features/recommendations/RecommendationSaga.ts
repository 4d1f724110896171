/*
 * Joins the recommendation workflows into one watcher and adds the events that are merely passed
 * on to the engine. Each such event goes through `report`, which sends it, dispatches nothing on
 * success and logs a failure. The senders call `engine()` when an event arrives, not when this
 * module loads, so they reach the engine in service at that moment.
 */
import type { ActionCreator } from '../actionCreators';
import { every, request, watcher } from '../workflow';
import { engine, logs } from './engineCalls';
import { experimentWorkflow } from './experimentWorkflow';
import { pageExperienceWorkflow } from './pageExperienceWorkflow';
import { pickedProductWorkflow } from './pickedProductWorkflow';
import { RecommendationActions as A } from './RecommendationActions';
import { railWorkflow } from './railWorkflow';

/** Tells the engine what the shopper saw or pressed; its answer is of no use. */
const report = <P>(kind: ActionCreator<P>, send: (event: NoInfer<P>) => Promise<unknown>, failure?: string) =>
  every(
    kind,
    request(
      send,
      () => [],
      (error, event) => [logs(failure ?? error.message, error, event)],
    ),
  );

/**
 * The workflows are arrays, so they are spread into the separate arguments that `watcher` takes.
 * The recommendation click passes no failure text and is therefore logged under the error's own
 * message.
 */
export const watchRecommendations = watcher(
  ...railWorkflow,
  ...experimentWorkflow,
  ...pageExperienceWorkflow,
  ...pickedProductWorkflow,
  report(A.sendRecommendationClickEvent, (click) => engine().sendRecommendationClickEvent(click)),
  report(
    A.sendEndcapClickEvent,
    (click) => engine().sendEndcapClickEvent(click),
    'Failed to send the end cap click event',
  ),
  report(
    A.sendEndcapImpressionEvent,
    (impression) => engine().sendEndcapImpressionEvent(impression),
    'Failed to send the end cap impression event',
  ),
  report(
    A.sendABTestEvent,
    (event) => engine().sendABTestingEvent(event),
    'Failed to send the Recommendation click event',
  ),
  report(
    A.sendPaymentPageCTCClickEvent,
    () => engine().sendCTCClickEvent(),
    'Failed to send the Payment CTC click event',
  ),
  report(
    A.sendCartPageCTCClickEvent,
    () => engine().sendCartCtaClickEvent(),
    'Failed to send the cart CTC click event',
  ),
);
