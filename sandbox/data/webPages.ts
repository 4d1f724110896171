import { friendsDiscount } from '../cart/offers';
import { eGiftProduct } from '../giftCards/EGiftCard';
import type { Text } from './countries';
import {
  instalmentRules,
  loyaltyRules,
  privacy,
  questions,
  returnRules,
  type Section,
  stories,
  terms,
} from './pageSections';

export interface WebPage {
  readonly title: Text;
  readonly paragraphs: readonly Text[];
  readonly sections?: readonly Section[];
  /** More of the page, below the paragraphs; addresses begin with "{shop}". */
  readonly extra?: Text;
}

const page = (
  title: readonly [string, string],
  ...paragraphs: readonly (readonly [string, string])[]
): WebPage => ({
  title: { en: title[0], ar: title[1] },
  paragraphs: paragraphs.map(([en, ar]) => ({ en, ar })),
});

const invitation = `
<button onclick="window.app_trackEvent?.('Referral', 'Sign in clicked', 'refer-a-friend'); window.do_app_login?.()">{button}</button>`;

/** Web pages of a storefront, by their path behind country and language. */
export const webPages: Readonly<Record<string, WebPage>> = {
  'pay-in-parts': page(
    ['Pay in four parts', 'ادفع على أربع دفعات'],
    [
      'Pay a quarter today and the rest over three months, without interest or fees.',
      'ادفع الربع اليوم والباقي على ثلاثة أشهر، بلا فوائد أو رسوم.',
    ],
    [
      'The payment step offers it when your order qualifies. If you return something, the payments that are left get smaller.',
      'تظهر لك هذه الطريقة في خطوة الدفع إذا كان طلبك مؤهلًا لها. وإذا أرجعت منتجًا، تنخفض الدفعات المتبقية.',
    ],
  ),
  'pay-later': page(
    ['Pay later', 'ادفع لاحقًا'],
    [
      'Order today and pay within 14 days after delivery, without interest or fees.',
      'اطلب اليوم وادفع خلال 14 يومًا من الاستلام، بلا فوائد أو رسوم.',
    ],
    [
      'You get a reminder before the day comes, and pay only for what you keep.',
      'نذكّرك قبل موعد الدفع، ولا تدفع إلا ثمن ما تحتفظ به.',
    ],
  ),
  helpShipping: page(
    ['Delivery', 'التوصيل'],
    [
      'Orders placed before 6 PM leave our warehouse on the same day.',
      'تغادر الطلبات المسجّلة قبل السادسة مساءً مستودعنا في اليوم نفسه.',
    ],
    [
      'In most countries you can also collect your order from a store near you, free of charge.',
      'في معظم الدول يمكنك أيضًا استلام طلبك مجانًا من أقرب متجر.',
    ],
  ),
  returns: {
    ...page(
      ['Returns', 'الإرجاع'],
      ['You can return unused items within 14 days.', 'يمكنك إرجاع المنتجات غير المستخدمة خلال 14 يومًا.'],
    ),
    sections: returnRules,
  },
  help: { ...page(['Questions and answers', 'الأسئلة الشائعة']), sections: questions },
  catalogue: page(
    ['Catalogues', 'الكتالوجات'],
    [
      'The new season on 64 pages: leaf through it and find your favourites.',
      'الموسم الجديد في 64 صفحة: تصفّح واكتشف ما يعجبك.',
    ],
    ['You also find it in our stores, free of charge.', 'تجده أيضًا في متاجرنا مجانًا.'],
  ),
  blog: { ...page(['Blog', 'المدونة']), sections: stories },
  about: page(
    ['About us', 'من نحن'],
    ['We have dressed families and homes since 1973.', 'نكسو العائلات والمنازل منذ عام 1973.'],
    [
      'What began as one shop is now a group of brands in eight countries. Our own designers draw most of what we sell, and our stores are still the best place to try it.',
      'بدأنا بمتجر واحد، وأصبحنا اليوم مجموعة من العلامات التجارية في ثماني دول. يصمم فريقنا معظم ما نبيعه، وتبقى متاجرنا أفضل مكان لتجربته.',
    ],
  ),
  'open-hands': page(
    ['Open Hands', 'الأيادي المفتوحة'],
    [
      'Open Hands pays for school places, books and the bus there, for children whose families cannot.',
      'تتكفل «الأيادي المفتوحة» بالرسوم المدرسية والكتب والمواصلات للأطفال الذين لا تستطيع عائلاتهم تحمّلها.',
    ],
    [
      'All that you give goes to the children: we carry the costs of collecting it.',
      'يصل كل ما تتبرع به إلى الأطفال، ونتحمل نحن تكاليف جمعه.',
    ],
  ),
  notice: page(
    ['Good to know', 'يهمك أن تعرف'],
    ['Our stores are open every day until 10 PM.', 'متاجرنا مفتوحة يوميًا حتى العاشرة مساءً.'],
  ),
  termsandconditions: {
    ...page(
      ['Terms and conditions', 'الشروط والأحكام'],
      ['These terms hold for every order in this shop.', 'تسري هذه الشروط على كل طلب في هذا المتجر.'],
    ),
    sections: terms,
  },
  privacy: { ...page(['Privacy', 'الخصوصية']), sections: privacy },
  'program-rules': {
    ...page(
      ['Programme rules', 'قواعد البرنامج'],
      ['Membership is free, and open to everybody from 18.', 'العضوية مجانية ومتاحة لكل من بلغ 18 عامًا.'],
    ),
    sections: loyaltyRules,
  },
  'click-and-collect': page(
    ['Click & Collect', 'استلمها بنفسك'],
    ['Order online and collect your parcel from a store.', 'اطلب أونلاين واستلم طلبك من المتجر.'],
    [
      'We write to you as soon as it is ready. Bring that message and something with your name on it.',
      'نراسلك فور تجهيزه. أحضر معك هذه الرسالة ووثيقة تحمل اسمك.',
    ],
  ),
  instalments: {
    ...page(
      ['Instalments', 'التقسيط'],
      ['Pay in 3, 6 or 12 monthly instalments.', 'ادفع على 3 أو 6 أو 12 قسطًا شهريًا.'],
    ),
    sections: instalmentRules,
  },
  'refer-a-friend': {
    ...page(
      ['Refer a friend', 'ادعُ صديقًا'],
      [
        `Your friend gets ${friendsDiscount} off the first order, and you get credit.`,
        `يحصل صديقك على خصم ${friendsDiscount} على أول طلب، وتحصل أنت على رصيد.`,
      ],
    ),
    extra: {
      en: invitation.replace('{button}', 'Sign in to invite'),
      ar: invitation.replace('{button}', 'سجّل الدخول للدعوة'),
    },
  },
  'gift-card': {
    ...page(
      ['Gift cards', 'بطاقات الهدايا'],
      [
        'The gift that always fits, in their inbox within minutes.',
        'هدية تناسب الجميع، تصل إلى بريدهم خلال دقائق.',
      ],
      [
        'They can be spent at all our brands, in one go or bit by bit.',
        'يمكن استخدامها لدى جميع علاماتنا، دفعة واحدة أو على دفعات.',
      ],
    ),
    extra: {
      en: `<p><a href="{shop}${eGiftProduct.link}">Send an e-gift card</a></p>`,
      ar: `<p><a href="{shop}${eGiftProduct.link}">أرسل بطاقة هدايا إلكترونية</a></p>`,
    },
  },
  contact: {
    ...page(
      ['Contact us', 'اتصل بنا'],
      ['We are here every day from 9 AM to 9 PM.', 'نحن هنا يوميًا من 9 صباحًا إلى 9 مساءً.'],
    ),
    extra: {
      en: '<p><a href="tel:8001234567">Call us</a></p><p><a href="mailto:help@example.com">Write to us</a></p><p><a href="{shop}/p/11000001">Product of the day</a></p>',
      ar: '<p><a href="tel:8001234567">اتصل بنا</a></p><p><a href="mailto:help@example.com">راسلنا</a></p><p><a href="{shop}/p/11000001">منتج اليوم</a></p>',
    },
  },
};
