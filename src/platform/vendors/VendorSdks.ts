export type Values = Readonly<Record<string, unknown>>;

export interface TagManager {
  initialize(containerId: string): Promise<void>;
  /** `isInteraction` is false for screen views and for what describes the shopper. */
  pushEvent(record: Values, isInteraction: boolean): void;
  push(key: string, value: string): Promise<void>;
}

export interface ProductAnalytics {
  /** `flushInterval` counts seconds. */
  setup(
    apiKey: string,
    options: { host: string; flushInterval: number; flushAt: number } & Values,
  ): Promise<void>;
  identify(id: string, traits: { email: string; name: string }): void;
  capture(name: string, properties: Values): void;
  screen(name: string): Promise<void>;
  reset(): void;
}

export interface AppAnalytics {
  logEvent(name: string, parameters: Values): Promise<void>;
}

type AppEventParameters = Readonly<Record<string, string | number>>;

export interface AppEvents {
  logEvent(name: string, valueToSum: number | undefined, parameters: AppEventParameters): void;
  logPurchase(amount: number, currency: string, parameters: AppEventParameters): void;
  /** Takes the value as the configuration holds it. */
  setAdvertiserTrackingEnabled(value: unknown): Promise<boolean>;
}

export interface Experience {
  screen(name: string): void;
  transaction(amount: number, currency: string, id: string): void;
  dynamicVariable(key: string, value: string): void;
}

export interface LinkDelivery {
  readonly error?: unknown;
  readonly params?: Values;
  /** The address whose answer or failure this is, as it was tapped; null when nobody has tapped. A warning has none. */
  readonly tapped?: string | null;
}

export interface ContentItem {
  readonly canonicalIdentifier: string;
  readonly locallyIndex: boolean;
  readonly publiclyIndex: boolean;
  readonly title: string;
  readonly contentImageUrl: string;
  readonly contentMetadata: { currency: string; price: number | string; quantity: number; sku: string };
}

export interface AttributionParameters {
  readonly currency?: string;
  readonly revenue?: number;
  readonly transactionID?: string;
  readonly searchQuery?: string;
  readonly customData?: Record<string, string>;
}

export interface Attribution {
  initialize(trackerId: string): Promise<void>;
  /** Tells of the link that started the app and of every later one. Gives what ends it. */
  subscribe(listener: (delivery: LinkDelivery) => void): () => void;
  latestReferringParams(): Promise<Values>;
  /** Follows one of the service's own links. */
  open(url: string): void;
  setIdentity(id: string): void;
  logout(): void;
  logEvent(name: string, items: readonly ContentItem[], parameters: AttributionParameters): Promise<void>;
}

export type Attribute = string | number | boolean | readonly (string | number)[];
export interface AttributeSet {
  readonly general: Readonly<Record<string, Attribute>>;
  /** "05 Mar 2026" */
  readonly dates: Readonly<Record<string, string>>;
}
export type UserField =
  'uniqueId' | 'userName' | 'firstName' | 'lastName' | 'email' | 'gender' | 'mobileNumber';

export interface PushTap {
  readonly payload?: unknown;
}
export interface InAppTap {
  readonly navigation?: { readonly navigationType?: string; readonly url?: unknown };
}
export interface MarketingTaps {
  pushClicked: PushTap;
  inAppCampaignClicked: InAppTap;
  inAppCampaignCustomAction: InAppTap;
}

export interface Marketing {
  setAppStatus(status: 'install' | 'update'): void;
  showInApp(): void;
  on<Name extends keyof MarketingTaps>(name: Name, listener: (tap: MarketingTaps[Name]) => void): void;
  initialize(): void;
  track(name: string, attributes: AttributeSet): void;
  setUser(field: UserField, value: string): void;
  setAttribute(name: string, value: string): void;
  logout(): void;
  registerForPush(): void;
}

export interface Inbox {
  unreadCount(): Promise<number>;
  /** The messages that the phone keeps, as a list or its JSON text. */
  list(): Promise<unknown>;
  /** Takes the message as JSON text, with its id under "_id". */
  markAsRead(message: string): Promise<void>;
  updateNotificationStatus(isAllowed: boolean): Promise<void>;
}

export interface Push {
  /** Status 2: pushes are allowed. */
  permissionState(): Promise<{ hasPrompted?: boolean; status?: number } | undefined>;
  /** Empty while the service does not know this installation. */
  userId(): Promise<string>;
  prompt(): Promise<boolean>;
  setSubscription(isOn: boolean): Promise<void>;
}

/** All that the app asks of the vendors' libraries. Any call may throw, or never answer. */
export interface VendorSdks {
  readonly tagManager: TagManager;
  readonly productAnalytics: ProductAnalytics;
  readonly appAnalytics: AppAnalytics;
  readonly appEvents: AppEvents;
  readonly experience: Experience;
  readonly attribution: Attribution;
  readonly marketing: Marketing;
  readonly inbox: Inbox;
  readonly push: Push;
}
