import { useDispatch } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { failureText } from '#/components/hooks/failureText';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { ask } from '#/features/ask';
import { LoyaltyActions } from '#/features/loyalty/LoyaltyActions';
import type { LoyaltyAnswer } from '#/features/loyalty/LoyaltyAnswer';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import { programmeText } from '#/features/loyalty/programmeText';
import { ApiClientError } from '#/http/ApiClientError';
import { Loyalty } from '#/models/Loyalty';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { linkingStates } from '../linkingStates';
import { openContactPage } from '../openContactPage';
import { whenInFront } from '../whenInFront';
import { LoyaltyReason } from './LoyaltyReason';
import type { LoyaltySource } from './LoyaltySource';
import type { LoyaltyStepParams } from './LoyaltyStepParams';

export interface Refusal {
  readonly error: unknown;
  readonly message: string;
  /** None when the programme was not reached. */
  readonly reason?: string;
}

/** The screen around the flow's views: it reports, and decides what follows an answer. */
interface Host {
  /** The customer's number is verified: an account is created without asking for one. */
  readonly isVerified?: boolean;
  handlePress(source: LoyaltySource): void;
  handleSuccess(answer: LoyaltyAnswer, source: LoyaltySource): void;
  handleError(refusal: Refusal, source: LoyaltySource): void;
}

/** What the view that asked does with the outcome, before its host does. A refusal is a toast otherwise. */
interface Outcomes {
  answered?(): void;
  refused?(refusal: Refusal): void;
}

const reasonOf = (error: unknown) => (error instanceof ApiClientError ? error.details.reason : undefined);

/** A step whose answer was lost is refused the second time. If it did give the account, that is its answer. */
async function joinedAfterAll(error: unknown): Promise<LoyaltyAnswer> {
  if (reasonOf(error) !== LoyaltyReason.notPermitted) throw error;
  const record = await LoyaltyService.getLoyaltyForUser('v3').catch(() => undefined);
  if (!record || !linkingStates.hasJoined(record)) throw error;
  return ObjectMapper.serialize(record);
}

/** A pop-up, another phone or a call without an answer may have finished the link, and that must stay. */
const isSurelyHalfDone = () =>
  LoyaltyService.getLoyaltyForUser('v3').then(
    (record) => !linkingStates.hasJoined(record),
    () => false,
  );

export type LoyaltyFlow = ReturnType<typeof useLoyaltyFlow>;

/** The calls and moves that the hub and its four screens share. One call runs at a time. */
export function useLoyaltyFlow(host: Host) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { run, isBusy } = useSingleRun((work: () => Promise<void>) => work());
  const tell = ({ message }: Refusal) => AlertHelper.error({ title: '', message });

  const send = (source: LoyaltySource, call: () => Promise<LoyaltyAnswer>, view: Outcomes = {}) =>
    run(async () => {
      host.handlePress(source);
      let answer: LoyaltyAnswer;
      try {
        answer = await call()
          .catch(joinedAfterAll)
          .finally(() => whenInFront(navigation));
        if (!answer.memberLinkingStatus) throw new Error('The programme answered without a state');
        // The next screen shows this answer: one that cannot be read fails here.
        ObjectMapper.deserialize(Loyalty, answer);
      } catch (error) {
        const reason = reasonOf(error);
        const refusal = { error, reason, message: programmeText.of(failureText(error)) };
        (view.refused ?? tell)(refusal);
        return host.handleError(refusal, source);
      }
      view.answered?.();
      host.handleSuccess(answer, source);
    });

  /** A press that calls nothing. */
  function press(source: LoyaltySource): void {
    if (source === 'contactUs' || source === 'help') openContactPage(navigation);
    if (source === 'goBack') navigation.popToTop();
    if (source === 'createAccount') {
      // The modal begins with this screen: going back to it would close the account that was found above.
      const isInModal = navigation.stackId === RouteNames.loyaltyStack;
      navigation[isInModal ? 'push' : 'navigate'](RouteNames.loyaltyNewCreate);
    }
    host.handlePress(source);
  }

  return {
    isBusy,
    run,
    send,
    tell,
    press,
    claimAccount: () => send('claimAccount', () => LoyaltyService.claimAccount()),
    createAccount: () =>
      host.isVerified
        ? send('createAccount', () => LoyaltyService.createAccount({ mobileNumber: '' }, 'v3'))
        : press('createAccount'),
    openFound: (answer: LoyaltyAnswer, params: LoyaltyStepParams) =>
      navigation.push(
        linkingStates.isFree(answer) ? RouteNames.loyaltyNewClaim : RouteNames.loyaltyNewError,
        params,
      ),
    /** Gives up a link that is half done; `then` follows whether that worked or not. */
    unlink: (then: () => void, source?: LoyaltySource) =>
      run(async () => {
        const unlinked =
          (await isSurelyHalfDone()) &&
          ask(dispatch, (callback) => LoyaltyActions.clearLoyaltyToLink({ apiVersion: 'v3', callback }));
        if (source) host.handlePress(source);
        await unlinked;
        await whenInFront(navigation);
        then();
      }),
  };
}
