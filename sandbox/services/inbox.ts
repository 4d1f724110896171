import type { Service } from '../service';
import { conceptsOf, originOf } from '../storefront';
import { daysAgo } from '../time';

/** The newest first. */
const messages = [
  {
    id: 'offers',
    path: '/offers',
    campaign: 'sale',
    read: false,
    en: ['This week’s offers are here', 'Our favourite pieces, for less. Only while they last.'],
    ar: ['عروض هذا الأسبوع وصلت', 'قطعنا المفضلة بأسعار أقل، حتى نفاد الكمية.'],
  },
  {
    id: 'welcome',
    path: '/notificationSettings',
    read: true,
    en: ['Welcome to the app', 'Allow notifications to be the first to hear of new collections.'],
    ar: ['أهلاً بك في التطبيق', 'فعّل الإشعارات لتكون أول من يعرف بالتشكيلات الجديدة.'],
  },
];

/** What the marketing service has sent to every phone of a brand. The app picks its own storefront's. */
export const open: Service = (app) => {
  app.get<{ Querystring: { concept?: string } }>('/marketing/inbox', async (request) => {
    const { concept = '' } = request.query;
    const origin = originOf(request);
    const countries = Object.keys(conceptsOf).filter((country) => conceptsOf[country].includes(concept));
    return countries.flatMap((country) =>
      (['en', 'ar'] as const).flatMap((language) =>
        messages.map(({ id, path, campaign, read, [language]: [heading, description] }, index) => {
          const deepLinkUrl = `${origin}/${country}/${language}${path}`;
          const data = { campaign_url: `${deepLinkUrl}?utm_source=app&utm_medium=push&utm_campaign=${id}` };
          return {
            id: `${id}-${country}-${language}`,
            campaignID: id,
            date: daysAgo(6 * index).toISOString(),
            deepLinkUrl,
            imageURL: campaign
              ? `${origin}/pictures/banner/${concept}/${language}/cross/${campaign}.png`
              : '',
            read,
            heading,
            description,
            // Where Android and where iPhones look for it.
            additionalData: { ...data, app_extra: { screenData: data } },
          };
        }),
      ),
    );
  });
};
