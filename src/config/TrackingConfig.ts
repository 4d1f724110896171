import { platformOS } from '#/platform/device/platformOS';
import { asList, asNumber, asRecord, asText, own } from './configValues';
import { SearchConfig } from './SearchConfig';

/** Tracking services, the waiting room and time-outs. */
export abstract class TrackingConfig extends SearchConfig {
  getGtmContainerId = (): string =>
    asText(this.getValueBasedOnLanguage(this.getValueBasedOnPlatform(this.field('gtm', 'containerId'))));
  isInGTMSession = (): boolean => this.isOn('isGTMSession');
  getGATrackerId = (): string => asText(this.getValueBasedOnPlatform(this.field('ga', 'trackerId')));
  getContentSquareConfig = (): unknown => this.getConfigValueForKey('contentSquare');
  isContentSquareEnabled = (): boolean => this.isFieldOn('contentSquare');
  shouldEnableCSDebugMode = (): boolean =>
    platformOS() === 'ios' && this.isFieldOn('contentSquare', 'isDebugModeOn');

  getPostHogConfiguration = () => ({
    apiHost: this.fieldText('posthogModuleConfiguration', 'apiHost'),
    apiKey: this.fieldText('posthogModuleConfiguration', 'apiKey'),
  });
  isPostHogModuleEnabled = (): boolean => Boolean(this.field('posthogModule', 'isEnabled'));
  /** Replacement texts by regular expression. */
  getMaskKeys = (): Readonly<Record<string, string>> =>
    asRecord<string>(this.field('posthogMaskConfiguration', 'maskValues'));
  isMaskingEnabled = (name: string): boolean => Boolean(this.field('posthogMaskConfiguration', name));
  getBranchConfig = () => ({ isEnabled: true });
  getMoengageConfig = () => ({ isEnabled: true });

  isEventDisAllowed(event: unknown): boolean {
    const isListed = (key: 'disallowedEventActions' | 'disallowedEventTypes', name: unknown) =>
      Boolean(name) && this.list<unknown>(key).includes(name);
    const action = own(own(event, 'payload'), 'eventAction');
    return isListed('disallowedEventActions', action) || isListed('disallowedEventTypes', own(event, 'type'));
  }
  isShouldValidateTrackingObject = (): boolean =>
    !this.isOn('campaignTrackingConfiguration') ||
    this.isFieldOn('campaignTrackingConfiguration', 'isShouldValidateTracking');
  /** Handed to the social service as it stands. */
  shouldEnableAdvertiserTrackingFb = (): unknown =>
    this.getConfigValueForKey('shouldEnableAdvertiserTrackingFb');
  shouldDisableFacebookEventTracking = (): boolean => this.isOn('disableFacebookEventTracking');
  getInstalledStoreName = (installer: string): string => this.fieldText('installedStoreValues', installer);

  shouldShowQueueItVirtualWaitingRoom = (): boolean =>
    Boolean(this.config.shouldShowQueueItVirtualWaitingRoom);
  getQueuePages = (): readonly string[] => asList(this.forPhone('queueItPages'));
  getQueueItEngineConfig = (): unknown => this.forPhone('queueItEngineConfig');
  getQueueItConfiguration() {
    const text = (key: string) => asText(own(this.getQueueItEngineConfig(), key));
    return {
      clientId: text('clientId'),
      eventOrAlias: text('eventOrAlias'),
      layoutName: text('layoutName'),
      language: this.isEnglishLanguage() ? 'en-US' : text('arabicLang'),
    };
  }
  /** Milliseconds; 0 means none. */
  getRequestTimeOutConfiguration = () => ({
    monetate: asNumber(this.field('requestTimeOutConfiguration', 'monetate')),
    hybris: asNumber(this.field('requestTimeOutConfiguration', 'hybris')),
  });
}
