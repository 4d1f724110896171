import { buildSettings } from '#/platform/settings/buildSettings';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { ConfigLookup } from './ConfigLookup';
import { asList, asText, own } from './configValues';
import type { VersionInfo } from './VersionInfo';

/** What the version file says of this app. Without a file every answer is neutral. */
export abstract class VersionConfig extends ConfigLookup {
  /** The last file of this run; it stays when a later download fails. */
  versionConfigData: VersionInfo | undefined;

  private isFlagOn = (name: keyof VersionInfo): boolean =>
    this.getValueBasedOnPlatform(own(this.versionConfigData, name)) === true;
  private versionText = (name: keyof VersionInfo): string =>
    asText(this.getValueForKey(this.versionConfigData, name));

  get versionBaseUrl(): string {
    return this.isDebugMode
      ? `${buildSettings.VERSION_BASE_URL_UAT}/`
      : `${buildSettings.API_BASE_URL}/mobile/`;
  }
  get versionUrlWithBase(): string {
    return this.versionUrlOf(this.countryCode);
  }
  protected versionUrlOf(country: string): string {
    const folder = `${this.isDebugMode ? 'veltapps' : 'rn'}/ver/${encodeURIComponent(country.toLowerCase())}`;
    return `${this.versionBaseUrl}${folder}/${this.getConceptName().toLowerCase()}.json`;
  }

  protected get isVersionKnown(): boolean {
    return this.versionConfigData !== undefined;
  }
  get isMaintenance(): boolean {
    return this.isFlagOn('isMaintenance');
  }
  get isConceptDisabled(): boolean {
    return this.isFlagOn('isConceptDisabled');
  }
  get isOmanSupported(): boolean {
    return this.isFlagOn('isOmanSupported');
  }

  get supportedVersion(): unknown {
    const versions = this.getValueForKey(this.versionConfigData, 'supportedVersion');
    return this.getValueBasedOnPlatform(versions) || {};
  }
  get isForceUpgrade(): boolean {
    const minimum = asText(this.getValueForKey(this.supportedVersion, 'minimum'));
    if (!minimum || DeviceUtils.versionCompare(this.appVersion, minimum) >= 0) return false;
    return !asList(this.getValueForKey(this.supportedVersion, 'force')).includes(this.appVersion);
  }

  get getMaintenanceMessage(): string {
    return asText(this.getValueForKey(own(this.versionConfigData, 'maintenance'), 'message'));
  }
  get storeUrl(): string {
    return this.versionText('storeUrl');
  }
  get forceUpgrade(): unknown {
    return this.getValueForKey(this.versionConfigData, 'forceUpgrade') || {};
  }
  get forceUpgradeTitle(): string {
    return asText(this.getValueForKey(this.forceUpgrade, 'buttonTitle'));
  }
  get forceUpgradeMessage(): string {
    return asText(this.getValueForKey(this.forceUpgrade, 'message'));
  }
  get getDecommissionDiscountMessage(): string {
    return this.versionText('decommissionDiscountText');
  }

  /** The address of the configuration file for this app, or the empty text. */
  getConfigUrl(): string {
    const staging = asText(own(this.versionConfigData, 'uatDefaultConfig'));
    if (this.isDebugMode && staging) return staging;
    const addresses = this.getValueBasedOnPlatform(
      this.getValueForKey(this.versionConfigData, 'configVersion'),
    );
    return (
      asText(own(addresses, this.appVersion)) || asText(own(this.versionConfigData, 'prodDefaultConfig'))
    );
  }
}
