import type { Text } from './countries';

export interface Section {
  readonly heading: Text;
  readonly words: Text;
}

const section = (heading: readonly [string, string], words: readonly [string, string]): Section => ({
  heading: { en: heading[0], ar: heading[1] },
  words: { en: words[0], ar: words[1] },
});

export const terms = [
  section(
    ['Your order', 'طلبك'],
    [
      'Your order is placed when you see its number. Should something run out after that, we tell you at once and refund it in full. You can cancel an order until it leaves our warehouse.',
      'يُسجَّل طلبك عندما يظهر لك رقمه. وإذا نفد أحد المنتجات بعد ذلك، نخبرك فورًا ونعيد لك ثمنه كاملًا. يمكنك إلغاء الطلب قبل خروجه من المستودع.',
    ],
  ),
  section(
    ['Prices and payment', 'الأسعار والدفع'],
    [
      'Prices include all taxes. Delivery and any fee for paying cash are shown before you place the order. We charge your card only once your bank has approved the payment.',
      'الأسعار شاملة جميع الضرائب. تظهر رسوم التوصيل ورسوم الدفع نقدًا، إن وُجدت، قبل تأكيد الطلب. ولا نخصم المبلغ من بطاقتك إلا بعد موافقة البنك.',
    ],
  ),
  section(
    ['Promo codes, gift cards and credit', 'الرموز الترويجية وبطاقات الهدايا والرصيد'],
    [
      'A promo code lowers the price of the goods, not of the delivery, and cannot be paid out. Gift cards and credit can be spent bit by bit at all our brands in your country.',
      'يخفّض الرمز الترويجي سعر المنتجات دون رسوم التوصيل، ولا يمكن استبداله نقدًا. ويمكن استخدام بطاقات الهدايا والرصيد على دفعات لدى جميع علاماتنا في بلدك.',
    ],
  ),
  section(
    ['Returns', 'الإرجاع'],
    [
      'You have 14 days from delivery to return what you have not used, in its packaging. Underwear, opened cosmetics and made-to-order furniture stay with you unless they are faulty.',
      'يمكنك إرجاع المنتجات غير المستخدمة بعبوتها الأصلية خلال 14 يومًا من الاستلام. ولا تُرجع الملابس الداخلية ومستحضرات التجميل المفتوحة والأثاث المصنوع حسب الطلب إلا إذا كان بها عيب.',
    ],
  ),
  section(
    ['Your account', 'حسابك'],
    [
      'Keep your password to yourself and your address up to date. We may close an account that is used to resell goods or to misuse offers.',
      'حافظ على سرية كلمة المرور وعلى تحديث عنوانك. ويحق لنا إغلاق أي حساب يُستخدم لإعادة بيع المنتجات أو لإساءة استخدام العروض.',
    ],
  ),
];

export const privacy = [
  section(
    ['What we keep', 'البيانات التي نحتفظ بها'],
    [
      'Your name, contact details and addresses, your orders, and what you look at in the app. Card numbers stay with the bank: we only see the last four digits.',
      'اسمك وبيانات الاتصال وعناوينك وطلباتك وما تتصفحه في التطبيق. أما أرقام البطاقات فتبقى لدى البنك، ولا يظهر لنا سوى آخر أربعة أرقام.',
    ],
  ),
  section(
    ['What we use it for', 'كيف نستخدمها'],
    [
      'To deliver your orders, to answer your questions and to show you goods that suit you. We write to you about offers only if you have said yes.',
      'لتوصيل طلباتك والرد على أسئلتك وعرض منتجات تناسبك. ولا نراسلك بشأن العروض إلا إذا وافقت على ذلك.',
    ],
  ),
  section(
    ['Who else sees it', 'من يطّلع عليها'],
    [
      'The courier sees your address and number, the bank your payment. We never sell your data.',
      'يطّلع المندوب على عنوانك ورقمك، والبنك على دفعتك. ولا نبيع بياناتك أبدًا.',
    ],
  ),
  section(
    ['Your choices', 'خياراتك'],
    [
      'You can change your details and turn off messages under My account. To get a copy of your data, or to have it deleted, write to us: we answer within 30 days.',
      'يمكنك تعديل بياناتك وإيقاف الرسائل من صفحة «حسابي». وللحصول على نسخة من بياناتك أو حذفها، راسلنا وسنرد عليك خلال 30 يومًا.',
    ],
  ),
];

export const loyaltyRules = [
  section(
    ['Earning', 'كسب النقاط'],
    [
      'You earn points on the price of the goods, not on delivery or gift cards. They can be spent once your order has arrived.',
      'تكسب النقاط على سعر المنتجات، دون رسوم التوصيل وبطاقات الهدايا. ويمكنك استخدامها بعد وصول طلبك.',
    ],
  ),
  section(
    ['Spending', 'استخدام النقاط'],
    [
      'Pay with points in the basket, from 100 points. Points cannot be paid out or passed on.',
      'ادفع بالنقاط في سلة التسوق ابتداءً من 100 نقطة. ولا يمكن استبدال النقاط نقدًا أو تحويلها إلى شخص آخر.',
    ],
  ),
  section(
    ['When you return something', 'عند إرجاع منتج'],
    ['The points that it earned leave your balance.', 'تُخصم من رصيدك النقاط التي كسبتها منه.'],
  ),
];

export const returnRules = [
  section(
    ['How to return', 'طريقة الإرجاع'],
    [
      'Open the order under My orders, choose the items and a reason, and we collect them from your address.',
      'افتح الطلب من صفحة «طلباتي»، واختر المنتجات وسبب الإرجاع، وسنستلمها من عنوانك.',
    ],
  ),
  section(
    ['Your refund', 'استرداد المبلغ'],
    [
      'We refund your card. What you paid in cash, with credit or with a gift card comes back as credit in your account.',
      'نعيد المبلغ إلى بطاقتك. أما ما دفعته نقدًا أو من رصيدك أو ببطاقة هدايا، فيعود رصيدًا في حسابك.',
    ],
  ),
];

export const instalmentRules = [
  section(
    ['How it works', 'كيف يعمل'],
    [
      'Choose your card on the payment step. If its bank offers instalments for your order, you see the plans with their interest before you pay.',
      'اختر بطاقتك في خطوة الدفع. إذا كان البنك يتيح تقسيط طلبك، فستظهر لك الخطط ونسبة الفائدة قبل الدفع.',
    ],
  ),
  section(
    ['Fees and returns', 'الرسوم والإرجاع'],
    [
      'The bank may charge a fee once. If you return the order, it ends the plan, but need not refund the fee.',
      'قد يخصم البنك رسومًا لمرة واحدة. وإذا أرجعت الطلب، ينهي البنك خطة التقسيط، وقد لا يعيد الرسوم.',
    ],
  ),
];

export const questions = [
  section(
    ['Where is my order?', 'أين طلبي؟'],
    ['You find every step under My orders.', 'تجد كل خطوة في صفحة «طلباتي».'],
  ),
  section(
    ['Can I change an order?', 'هل يمكنني تعديل الطلب؟'],
    [
      'You can cancel items until they leave our warehouse. To add something, place a new order.',
      'يمكنك إلغاء المنتجات قبل خروجها من المستودع. ولإضافة منتج، سجّل طلبًا جديدًا.',
    ],
  ),
  section(
    ['When do I get my refund?', 'متى أسترد المبلغ؟'],
    [
      'Credit is there on the same day. Banks take up to 14 days.',
      'يصل الرصيد في اليوم نفسه، وقد تستغرق البنوك حتى 14 يومًا.',
    ],
  ),
];

export const stories = [
  section(
    ['Five ways to wear one dress', 'خمس طرق لارتداء فستان واحد'],
    [
      'With trainers by day, with a belt at work, under a blazer, over trousers, and on its own in the evening.',
      'مع حذاء رياضي نهارًا، ومع حزام في العمل، وتحت سترة، وفوق بنطال، وبمفرده في المساء.',
    ],
  ),
  section(
    ['A living room for the whole family', 'غرفة معيشة لكل العائلة'],
    [
      'Put the sofa where the light is, leave the middle free for play, and give every toy a basket to sleep in.',
      'ضع الأريكة حيث يدخل الضوء، واترك وسط الغرفة للّعب، وخصّص سلة تُجمع فيها الألعاب.',
    ],
  ),
];
