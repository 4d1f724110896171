/*
 * Finds what the experiments of an answer say about a named slot. The lookups differ in two ways
 * that callers must mind: whether control groups count, and whether the first or the last
 * experiment wins. Most are plain reads that can be combined freely, but `collectSlotActions`
 * writes its marks into the answer it is given.
 */
import type { JsonRecord } from '#/utils/ObjectMapper';
import { ABTestSlotNode } from './ABTestSlotNode';
import { ActionTypes } from './ActionTypes';
import type { MonetateAction } from './models/MonetateAction';
import type { MonetateAppAction } from './models/MonetateAppAction';
import type { MonetateResponse } from './models/MonetateResponse';

type AppActions = readonly MonetateAppAction[];

/** The actions in which the shopper is not in the control group. */
export const variantsOf = (actions: readonly MonetateAction[]) =>
  actions.filter(({ isControl }) => !isControl);

/**
 * Keeps the order of the experiments and of the actions within each, which gives "first" its
 * meaning in the lookups below.
 */
export const appActionsOf = (actions: readonly MonetateAction[]): AppActions =>
  actions.flatMap(({ appActions }) => appActions);

export const firstSlotAction = (slot: string, appActions: AppActions) =>
  appActions.find(({ slotNodeId }) => slotNodeId === slot);

/**
 * Control groups are removed before flattening, because `isControl` belongs to the experiment and
 * can no longer be asked of a single app action.
 */
export const firstVariantSlotAction = (slot: string, actions: readonly MonetateAction[]) =>
  firstSlotAction(slot, appActionsOf(variantsOf(actions)));

export const hasBuyItAgainSlot = (actions: readonly MonetateAction[]): boolean =>
  !!firstVariantSlotAction(ABTestSlotNode.BuyItAgain, actions);

/** Control groups included. Only the first app action of an experiment is marked as a variant. */
export function collectSlotActions(answer: MonetateResponse, slots: readonly string[]): AppActions | null {
  const experiments = answer.ofType(ActionTypes.JSON);
  // The marks are set before the slots are filtered, so "first" means first in the experiment, not
  // first among the slots asked for. If a variant fills B and C and only C is wanted, C comes back
  // unmarked.
  for (const { appActions, isControl } of experiments)
    if (appActions[0]) appActions[0].modifiedIsVariant = !isControl;
  const found = appActionsOf(experiments).filter(({ slotNodeId }) => slots.includes(slotNodeId));
  // No match gives null instead of an empty list, so callers can test the result directly.
  return found.length > 0 ? found : null;
}

/** The settings that the last experiment to fill a slot gives it. */
export const lastSlotMetadata = (slot: string, actions: readonly MonetateAction[]): JsonRecord | undefined =>
  actions.flatMap(({ appActions }) => firstSlotAction(slot, appActions) ?? []).at(-1)?.metadata[0];

export function ctaMetadata(slot: string, appActions: AppActions): JsonRecord | undefined {
  const action = firstSlotAction(slot, appActions);
  // Either flag is enough: an inactive but visible action still gives its first metadata entry.
  // With neither flag the metadata is withheld.
  return action?.isActive || action?.visible ? action.metadata[0] : undefined;
}

export function activeThresholdAction(slot: string, appActions: AppActions) {
  const action = firstSlotAction(slot, appActions);
  // An active action whose threshold is exactly 0 counts as none.
  return action?.isActive && action.threshold !== 0 ? action : undefined;
}
