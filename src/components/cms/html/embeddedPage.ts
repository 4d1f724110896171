import { I18nService } from '#/i18n/I18nService';
import { webContent } from '../../organisms/webContent';

/** What the blocks that embed marketing pages share. */
export const embeddedPage = {
  /** The page around a given fragment. */
  around: (html: string) => ({
    html: webContent.page(
      html,
      `body { margin: 0; font-family: Lato, system-ui, sans-serif; direction: ${I18nService.isRTL ? 'rtl' : 'ltr'} }`,
    ),
  }),

  /** Takes out what the app has itself: the store map, the social links and the site's menu. */
  cleanUp: `(() => {
    document.querySelector('.mobile-map')?.remove();
    const social = document.querySelectorAll('.social-module');
    if (social.length <= 2) social.forEach((module) => module.remove());
    document.getElementById('navbar-container')?.remove();
  })();`,
};
