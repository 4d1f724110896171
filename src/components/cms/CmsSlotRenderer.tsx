import { memo, type ReactNode, startTransition, useEffect, useState } from 'react';
import type { CMSPage } from '#/features/home/models/CMSPage';
import { CmsSlot } from './CmsSlot';
import { type LocalContent, LocalSlot } from './LocalSlot';
import { type PlannedSlot, pagePlan } from './pagePlan';
import { type SlotHost, useSlotActions } from './useSlotActions';

interface Props extends SlotHost, LocalContent {
  componentData?: CMSPage;
  /** The names of the slots that this kind of page may show, from top to bottom. */
  slotOrder?: readonly string[];
  isThemeSupport?: boolean;
  /** The page came from the headless content service. */
  isDeptEnabledAmplience?: boolean;
  /** How high rotating banners are. */
  bannerHeight?: number;
  /** What closes the page: it comes when all the slots above it stand. */
  children?: ReactNode;
}

/** So many of a page's own slots fill a screen. */
const slotsOnTop = 3;
const slotsPerStep = 2;

const topOf = (plan: readonly PlannedSlot[]): number => {
  const own = plan.filter(({ slot }) => slot);
  return own.length > slotsOnTop ? plan.indexOf(own[slotsOnTop]) : plan.length;
};

/** The top of a page is drawn at once and the rest in small steps, so that an old phone stays at the shopper's command. */
function useShownCount(plan: readonly PlannedSlot[]): number {
  const [reached, setReached] = useState(0);
  const count = Math.max(reached, topOf(plan));
  const isComplete = count >= plan.length;
  useEffect(() => {
    if (isComplete) return;
    const next = setTimeout(() => startTransition(() => setReached(count + slotsPerStep)));
    return () => clearTimeout(next);
  }, [count, isComplete]);
  return count;
}

/** The blocks of a content page, for a screen's scroll view. */
export const CmsSlotRenderer = memo(function CmsSlotRenderer(props: Props) {
  const { componentData, slotOrder } = props;
  const actions = useSlotActions(props);
  const plan = componentData && slotOrder ? pagePlan(componentData, slotOrder) : [];
  const count = useShownCount(plan);
  return (
    <>
      {plan
        .slice(0, count)
        .map(({ name, index, slot, local }) =>
          slot ? (
            <CmsSlot
              key={`${index} ${name}`}
              slot={slot}
              verticalSlotIndex={index}
              actions={actions}
              categoryName={props.categoryName}
              actionName={props.actionName}
              isThemeSupport={props.isThemeSupport}
              isDeptEnabledAmplience={props.isDeptEnabledAmplience}
              bannerHeight={props.bannerHeight}
            />
          ) : (
            <LocalSlot
              key={`${index} ${name}`}
              kind={local}
              name={name}
              index={index}
              content={props}
              actions={actions}
            />
          ),
        )}
      {count >= plan.length && props.children}
    </>
  );
});
