import type { Viewer } from '../catalogue/productAnswer';
import { concepts } from '../data/concepts';
import type { Language } from '../storefront';

export function offerStrip({ storefront }: Viewer) {
  const [strong] = concepts[storefront.concept].colors;
  const line = (text: string) => `<div style="color:#ffffff;text-align:center">${text}</div>`;
  return {
    promo_msg_en: line('<b>Up to 50% off</b> this week. <u>Shop the sale</u>'),
    promo_msg_ar: line('<b>خصم يصل إلى النصف</b> هذا الأسبوع. <u>تسوّق العروض</u>'),
    promo_bg_color: strong,
    promo_navigation: true,
    promo_link: '/offers',
  };
}

const words = {
  en: ['This week’s offers', 'Hand-picked, while stocks last', 'See all'],
  ar: ['عروض هذا الأسبوع', 'مختارة بعناية، حتى نفاد الكمية', 'عرض الكل'],
};

export function htmlStrip({ storefront, origin }: Viewer) {
  const [strong, soft] = concepts[storefront.concept].colors;
  const strip = (language: Language) => {
    const [title, line, link] = words[language];
    const href = `${origin}/${storefront.country}/${language}/offers?from=strip&ec=Home&ea=Strip&el=Offers`;
    return `<style>body{margin:0}</style>
<a href="${href.replaceAll('&', '&amp;')}" dir="${language === 'ar' ? 'rtl' : 'ltr'}" style="display:flex;align-items:center;gap:12px;padding:14px 16px;background:${soft};color:#222;font:13px/1.5 system-ui,sans-serif;text-decoration:none">
<span style="flex:1"><b style="display:block;font-size:15px;color:${strong}">${title}</b>${line}</span>
<b style="padding:7px 14px;border-radius:16px;background:${strong};color:#fff">${link}</b></a>`;
  };
  return { promo_html_en: strip('en'), promo_html_ar: strip('ar') };
}
