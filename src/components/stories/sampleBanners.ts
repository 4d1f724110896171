import { CMSComponent } from '#/features/home/models/CMSComponent';
import { I18nService } from '#/i18n/I18nService';
import { buildSettings } from '#/platform/settings/buildSettings';
import { ObjectMapper } from '#/utils/ObjectMapper';

const campaigns = ['season', 'sale', 'favourites', 'gifts', 'weekend'];

export const campaignPicture = (shape: 'hero' | 'banner' | 'card', campaign: string): string => {
  const language = I18nService.isRTL ? 'ar' : 'en';
  return `${buildSettings.API_BASE_URL ?? ''}/pictures/${shape}/orvella/${language}/women/${campaign}.png`;
};

const banner = (campaign: string, shape: 'banner' | 'card', count = 1) => ({
  componentId: campaign,
  bannerTitle: shape === 'card' ? campaign : '',
  linkUrlText: campaign,
  urlLink: `/c/${campaign}`,
  urlLinkList: Array.from({ length: count }, (_, index) => `/c/${campaign}-${index}`),
  medias: [{ format: 'iphone', url: campaignPicture(shape, campaign) }],
});

/** A content component with so many banners, and whatever else is given. */
export const sampleComponent = (count: number, more: object = {}): CMSComponent =>
  ObjectMapper.deserialize(CMSComponent, {
    componentId: 'sample',
    trendingBanners: campaigns.slice(0, count).map((name) => banner(name, count > 1 ? 'card' : 'banner')),
    ...more,
  });

export const sampleBanner = (linkCount: number, more: object = {}): CMSComponent =>
  ObjectMapper.deserialize(CMSComponent, { ...banner('sale', 'banner', linkCount), ...more });
