/*
 * Gives a storefront its table of bilingual texts, looked up by key. Most entries are constants in
 * one object made when the module loads; a few are worked out on each call from two numbers of
 * days. Each call returns a new outer table, but the constant texts inside it are the same objects
 * in every table, so changing one in place would show in all of them. Some keys are pieces of one
 * sentence: in English, vprtfurnituretextone opens a bold mark that vprtfurnituretexttwo closes,
 * and so on up to vprtfurnituretextfour, while the Arabic pieces carry no marks. Edit such pieces
 * together.
 */
import type { Text, TextTable } from './Text';

/** Texts found by key. Blanks at their ends and open <b> marks belong to them: screens join them with amounts and dates. */
const shared: TextTable = {
  billing_cod_firstpoint: {
    en: '1. Once you complete your order, we will call you to verify it before it leaves our warehouse',
    ar: '1. بمجرد استكمال طلبك، سنتصل بك لتأكيده قبل أن يغادر مستودعنا',
  },
  billing_cod_secondpoint: {
    en: '2. Our delivery partner will arrive with your order and collect the necessary cash.',
    ar: '2. سيقوم شريكنا لخدمات التوصيل بتوصيل طلبك واستلام المبلغ النقدي.',
  },
  billingcodTitle: { en: 'Cash on Delivery', ar: 'الدفع عند الاستلام' },
  billingcodthankstext: {
    en: 'Thanks for choosing Cash on Delivery',
    ar: 'شكرًا لاختيارك الدفع عند الاستلام',
  },
  billinghowitworks: { en: "Here's how it works:", ar: 'فيما يلي الخطوات المتبعة لهذا الخيار:' },
  remembertokeepcash: {
    en: 'Remember to keep the right amount of cash at hand.',
    ar: 'تذكّر أن تحمل المبلغ النقدي الصحيح.',
  },
  billingcalluspoint1: {
    en: 'If you want to return your order for any reason, call us on ',
    ar: ' إذا كنت ترغب في إرجاع مشترياتك لأي سبب كان، اتصل بنا على',
  },
  billingcalluspoint2: { en: " and we'll be more than happy to help.", ar: ' من أجل المساعدة.' },
  billingcodimageurl: { en: '', ar: '' },
  thankyouorder: { en: "You'll get your order within ", ar: 'سوف تحصل على طلبك في غضون ' },
  linkrewards: { en: 'Create or link your Velora account', ar: 'ربط مكافآت توروين الخاصة بك' },
  thankyoucod: {
    en: 'We will call you soon to confirm your order. Confirmed orders will be delivered within the next ',
    ar: 'سنقوم بالاتصال بك قريبًا لتأكيد طلبك، وسيتم تسليم الطلبات التي تم تأكيدها في غضون ',
  },
  thankyouveloraburntextone: { en: 'You just saved ', ar: ' لقد تمكنت من توفير' },
  thankyouveloraburntexttwo: { en: ' using your Veloras!', ar: 'باستخدامك نقاط فيلورز' },
  thankyouveloraburntexttwoindia: {
    en: ' using your Torvane Rewards points.',
    ar: 'استخدم نقاط مكافآت توروين الخاصة بك.',
  },
  thankyouveloraearntextone: { en: "You've also earned ", ar: 'كما قمت أيضًا بربح' },
  thankyouveloraearntexttwoindia: {
    en: ' Torvane Rewards points for future discounts. View your Torvane Rewards for more details.',
    ar: 'نقاط مكافآت توروين التي ستمكنك من الحصول على حسوماتٍ مستقبلية. تفضل بالاطلاع على مكافآت توروين لمعرفة مزيدٍ من التفاصيل.',
  },
  thankyouveloraearntexttwo: {
    en: ' Veloras for future discounts. View your Velora account for more details.',
    ar: 'نقاط فيلورا التي ستمكنك من الحصول على خصومات مستقبلية. تفضل بالاطلاع على خصومات في برنامج فيلورا لمعرفة مزيدٍ من التفاصيل.',
  },
  earntrtext: {
    en: 'Earn Torvane Rewards points on your future orders.',
    ar: 'اجمع نقاط مكافآت توروين على طلباتك القادمة.',
  },
  linktraccount: { en: 'Link your Torvane Rewards account', ar: 'اربط حساب مكافآت توروين الخاص بك' },
  veloraearntext: { en: 'Your order could earn you ', ar: 'طلبك يمكن أن يمنحك' },
  velorastitle: { en: ' Veloras.', ar: 'نقاط فيلورز.' },
  veloracreatelink: {
    en: 'Create or link your Velora account',
    ar: 'قم بإنشاء أو ربط حسابك لدى برنامج فيلورا',
  },
  youhaveearned: { en: 'You have earned', ar: 'لقد حصلت على' },
  guestlinkedearntext: { en: 'Your order will earn you ', ar: 'طلبك سيمنحك' },
  earntrnext: {
    en: 'Earn Torvane Rewards points on your next order',
    ar: 'اجمع نقاط مكافآت توروين على طلبك القادم.',
  },
  createlinktrpassword: {
    en: 'Just create a account and link your Torvane Rewards card. Get started by setting a password!',
    ar: 'كل ما عليك هو إنشاء حساب لدى توروين شوبس وربط بطاقة مكافآت توروين الخاصة بك. إبدأ أولاً من خلال تعيين كلمة مرور!',
  },
  createlinkvelorapassword: {
    en: 'Just create a account and link your Velora card. Get started by setting a password!',
    ar: 'كل ما عليك هو إنشاء حساب لدى توروين شوبس وربط بطاقة فيلورا الخاصة بك. إبدأ أولاً من خلال تعيين كلمة مرور!',
  },
  vprtfurnituretextone: { en: 'furniture is scheduled to arrive on <b>', ar: 'من المقرر أن يصلك الأثاث يوم' },
  vprtfurnituretexttwo: { en: ' </b>between <b>', ar: 'ما بين' },
  vprtfurnituretextthree: { en: ' </b>and <b>', ar: '-' },
  vprtfurnituretextfour: { en: '</b> hours', ar: 'الساعة' },
  vprtrestoforder: { en: 'The rest of your purchases should arrive in', ar: 'أما باقي مشترياتك فيجب أن تصل' },
  nextbusinessday: { en: '<b>Next Business day</b>', ar: '<b>يوم العمل التالي</b>' },
  feedbacktitle: { en: 'Your feedback has been submitted.', ar: 'تم تقديم الآراء والملاحظات الخاصة بك.' },
  feedbacksuccesstitle: {
    en: 'Thank you for sharing your thoughts, we really appreciate it.',
    ar: 'نشكرك على مشاركة آرائك وأفكارك، ونقدر لك ذلك كثيرًا.',
  },
  feedbacktitle_ksa: { en: 'Thank you for writing in!', ar: 'شكرًا لمراسلتك!' },
  feedbacksuccesstitle_ksa: {
    en: 'We will get back to you in a little while.',
    ar: 'سنعاود التواصل معك في أقرب وقت.',
  },
  feedbackerror: {
    en: 'Your feedback is not successfully sent.',
    ar: 'لم تنجح عملية إرسال أرائك وملاحظاتك.',
  },
  feedbackerrortitle: { en: 'We really appreciate it.', ar: 'نقدر ذلك كثيرًا.' },
  vprtfurnituretextone_ksa: { en: 'You will receive your purchases from ', ar: ' سوف تصلك مشترياتك من' },
  vprtfurnituretexton_ksa: { en: 'on ', ar: ' بتاريخ' },
  'torvane.non.karvel.nextday.delivery.message': { en: 'Next business day', ar: 'يوم العمل التالي' },
  'tvg.complete.collection': { en: 'Complete The Collection', ar: 'أكمل التشكيلة' },
  'tvg.complete.look': { en: 'Complete The Look', ar: 'أكمل المجموعة' },
  emi_price_message_part1: { en: 'Pay in installments starting from ', ar: 'ادفع بالتقسيط ابتداءً من' },
  emi_price_message_part2: { en: ' / month  ', ar: ' في الشهر. ' },
  emi_pdp_usp_message_part1: {
    en: 'Pay in easy installments at 0% interest, on orders of ',
    ar: 'ادفع بالتقسيط المريح بفادة 0% على الطلبات بقيمة ',
  },
  emi_pdp_usp_message_part2: { en: ' or more. Available for selected banks. ', ar: ' أو أكثر. متوفر ' },
  emi_plans_message: { en: 'Applicable on orders above ', ar: 'يطبق على الطلبات فوق ' },
  emi_basket_usp_message: {
    en: 'Congrats! You can pay for this order in easy installments at 0% interest. ',
    ar: 'تهانينا! يمكنك الدفع لهذا الطلب بالتقسيط المريح بفائدة 0%. ',
  },
  delivery_proposition_message_for_cnc_store: {
    en: 'Pickup in 2-4 business days',
    ar: 'الاستلام خلال 2-4 أيام عمل',
  },
  delivery_proposition_message_for_fodel_store: {
    en: 'Pickup in 2-4 business days',
    ar: 'الاستلام خلال 2-4 أيام عمل',
  },
  addToBasket_maximum_limit_ErrorMessage: {
    en: 'You’ve reached the maximum limit of products in your basket.',
    ar: 'لقد وصلت إلى الحد الأقصى للمنتجات في عربة التسوق.',
  },
};

/** The shared texts and the three that name the storefront's delivery time, such as "1-2" business days. */
export const globalMessages = (from: number, to: number): TextTable => {
  // The two languages hold different amounts of the sentence. For 2 and 4 the English part is just
  // "2-4", while the Arabic part is a whole phrase that already contains "from", "to" and the
  // words for business days. That is why the texts below add "Business days" in English and
  // nothing of the kind in Arabic; adding it there would say it twice. The numbers are written in
  // the order given, so from has to be the smaller one, and equal numbers still print as a range,
  // such as "2-2".
  const days: Text = { en: `${from}-${to}`, ar: `من ${from} إلى ${to} أيام عمل` };
  // The shared texts are spread first, so a computed text would win if its key were ever added to
  // them as well. The words in the keys do not fix the number of days: called with 2 and 4, the
  // key with "twoday" gives "2-4 business days" and the one with "fourday" gives "Delivered in 2-4
  // Business days". The keys are what texts are found by, so they stay as they are when the days
  // change. Delivery texts among the shared ones, such as the pickup messages with their own
  // "2-4", do not follow the arguments.
  return {
    ...shared,
    twotothreebusinessday: { en: `<b>${days.en} Business days</b>`, ar: `<b>${days.ar}</b>` },
    'torvane.non.karvel.city.specific.fourday.delivery.message': {
      en: `Delivered in ${days.en} Business days`,
      ar: `التسليم في ${days.ar}`,
    },
    'torvane.non.karvel.twoday.delivery.message': { en: `${days.en} business days`, ar: days.ar },
  };
};
