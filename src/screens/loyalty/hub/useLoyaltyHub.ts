import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { useWhileInFront } from '#/components/hooks/useWhileInFront';
import { GAActions } from '#/events/GAActions';
import { GALabel } from '#/events/GALabel';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';
import { LoyaltySelector } from '#/features/loyalty/LoyaltySelector';
import { useModel } from '#/features/modelSelector';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { codeCalls } from '../code/codeCalls';
import { LoyaltyReason } from '../flow/LoyaltyReason';
import type { LoyaltySource } from '../flow/LoyaltySource';
import type { LoyaltyStepParams } from '../flow/LoyaltyStepParams';
import { loyaltyEvents as events } from '../flow/loyaltyEvents';
import { loyaltyScreenNames } from '../flow/loyaltyScreenNames';
import { type LoyaltyFlow, useLoyaltyFlow } from '../flow/useLoyaltyFlow';
import { useLoyaltyStore } from '../flow/useLoyaltyStore';
import { hubRules } from './hubRules';

const withoutHit: readonly LoyaltySource[] = ['requestOTP', 'verifyOTP', 'help', 'goBack'];
const linkErrors: Partial<Record<LoyaltySource, string>> = {
  linkAccountWithCard: GALabel.linkWithCardError,
  linkAccountWithMobile: GALabel.linkWithPhoneError,
};

/** The customer's record, when it is fetched, and what follows each call of the hub's bodies. */
export function useLoyaltyHub() {
  const navigation = useAppNavigation();
  const { dispatch, report, ...stored } = useLoyaltyStore();
  const record = useWhileInFront(useModel(LoyaltySelector.loyalty));
  const toLink = useWhileInFront(useModel(LoyaltySelector.loyaltyToLink));
  const error = useWhileInFront(useSelector(LoyaltySelector.loyaltyError));
  const isFetching = useWhileInFront(useSelector(LoyaltySelector.loyaltyLoading));
  const isStale = useWhileInFront(useSelector(LoyaltySelector.loyaltyShouldRefresh));
  // The record of an earlier visit is not shown: it may wait for a code that is long done with.
  const [hasFetched, setFetched] = useState(false);
  const isLoading = !hasFetched || isFetching || isStale;

  function facts() {
    const [own, answer] = [stored.record(), stored.toLink()];
    const linkState = answer?.message ? answer : own;
    const name = loyaltyScreenNames.hub(own, hubRules.successCode(own, answer));
    return { own, linkState, name, hit: events.hit(own, linkState), plain: events.plain(own, linkState) };
  }

  function reportView(): void {
    const { own, name, hit, plain } = facts();
    const label = own?.isAccountCreationInProgress ? GALabel.loyaltyAccountCreationInProgress : GALabel.na;
    report(plain, events.screen(name), hit, events.event(name, GAActions.view, label));
  }

  function reloadScreen(then?: () => void): void {
    const callback = () => {
      setFetched(true);
      reportView();
      report(events.joined(facts().linkState, stored.profile()));
      then?.();
    };
    dispatch(LoyaltyActions.getLoyalty({ apiVersion: 'v3', callback }));
  }

  const flow: LoyaltyFlow = useLoyaltyFlow({
    isVerified: record?.verifiedUser,
    handlePress(source) {
      const { own, name, hit } = facts();
      const hasHit = source === 'createAccount' ? !own?.verifiedUser : !withoutHit.includes(source);
      report(hasHit ? hit : [], events.clicked(name, source));
    },
    handleSuccess(answer) {
      const own = stored.record();
      if (!own) return;
      report(events.profile(stored.profile()?.overview));
      if (answer.memberLinkingStatus === own.memberLinkingStatus) return;
      dispatch(LoyaltyActions.saveLoyaltyToLink(answer));
      const next = hubRules.afterAnswer(own, answer);
      const params: LoyaltyStepParams = { isCreatingAccount: false };
      if (next === 'reload') reloadScreen();
      if (next === 'code') navigation.push(RouteNames.loyaltyNewOTP, params);
      if (next === 'found') flow.openFound(answer, params);
    },
    handleError(refusal, source) {
      const { name, plain } = facts();
      const { reason } = refusal;
      report(plain, events.failed(reason));
      if (linkErrors[source]) report(events.event(name, GAActions.view, linkErrors[source]));
      const next = hubRules.afterRefusal(reason);
      if (next === 'error') navigation.push(RouteNames.loyaltyNewError, { error: reason });
      if (next === 'reload')
        reloadScreen(() => {
          // The new record usually explains the limit. Where it still waits for a code, nothing else would.
          if (reason === LoyaltyReason.tooManyCodes && hubRules.body(stored.record()) === 'code')
            flow.tell(refusal);
        });
    },
  });

  const isOpened = useRef(false);
  useOnFocus(() => {
    if (!isOpened.current && stored.toLink()) dispatch(LoyaltyActions.resetLoyaltyToLink());
    isOpened.current = true;
    if (hasFetched && stored.record() && !stored.error() && !stored.shouldRefresh()) reportView();
    else reloadScreen();
  });

  const body = error ? 'error' : hubRules.body(record);
  // Once for each wait, however often the record is fetched meanwhile.
  const waitsForCode = hasFetched && body === 'code';
  const requestCode = useEffectEvent(() => codeCalls.request(flow));
  useEffect(() => {
    if (waitsForCode) requestCode();
  }, [waitsForCode]);

  const abandon = (source?: LoyaltySource) => flow.unlink(reloadScreen, source);
  // Without a line nothing can be unlinked, and the way out must not depend on it.
  const showClose = !isLoading && !error && !!record?.showClose;
  return {
    flow,
    record,
    body,
    isLoading,
    showClose,
    successCode: hubRules.successCode(record, toLink),
    abandon,
    onBackPress: () => (showClose ? abandon() : navigation.goBack()),
  };
}
