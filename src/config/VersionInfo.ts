import type { Localised, PerPlatform } from './StorefrontConfig';

interface SupportedVersion {
  readonly minimum?: string;
  /** Older versions that may stay. */
  readonly force?: readonly string[];
}

/** The small file that may block the app and names the configuration file. Texts may also differ by brand. */
export interface VersionInfo {
  readonly isMaintenance?: PerPlatform<boolean>;
  readonly maintenance?: { readonly message?: Localised<string> };
  readonly supportedVersion?: PerPlatform<SupportedVersion>;
  readonly forceUpgrade?: { readonly buttonTitle?: Localised<string>; readonly message?: Localised<string> };
  readonly storeUrl?: Localised<string>;
  readonly isConceptDisabled?: PerPlatform<boolean>;
  readonly decommissionDiscountText?: Localised<string>;
  readonly isOmanSupported?: PerPlatform<boolean>;
  /** Address by app version, spelled exactly. */
  readonly configVersion?: PerPlatform<Readonly<Record<string, string>>>;
  readonly prodDefaultConfig?: string;
  readonly uatDefaultConfig?: string;
}
