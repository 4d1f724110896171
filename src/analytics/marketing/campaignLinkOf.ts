import { asText, own } from '#/config/configValues';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The link with the campaign's parameters, from the data that a push carried; empty when there is none. */
export const campaignLinkOf = (data: unknown): string =>
  asText(own(PlatformUtils.isIOS() ? own(own(data, 'app_extra'), 'screenData') : data, 'campaign_url'));
