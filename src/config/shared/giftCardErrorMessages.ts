import type { TextTable } from './Text';

/** What the backend says of gift cards at checkout. */
export const giftCardErrorMessages: TextTable = {
  'tvg.giftcard.redeem.failed': {
    en: 'We are unable to redeem your gift card.',
    ar: 'لا يمكننا استخدام بطاقة الهدايا.',
  },
  'tvg.giftcard.card.expired': {
    en: 'Your Gift Card has expired.',
    ar: 'انتهت صلاحية بطاقة الهدايا.',
  },
  'tvg.giftcard.card.state.deactivate': {
    en: 'Your Gift Card has been deactivated.',
    ar: 'تم إيقاف بطاقة الهدايا.',
  },
  'tvg.giftcard.card.not.activated': {
    en: 'Your Gift Card is not activated.',
    ar: 'لم يتم تفعيل بطاقة الهدايا.',
  },
  'tvg.giftcard.card.not.found': {
    en: 'Please enter a valid Gift Card number.',
    ar: 'يرجى إدخال رقم صحيح لبطاقة الهدايا.',
  },
  'tvg.giftcard.card.program.group.not.exists': {
    en: 'We cannot identify your Gift Card.',
    ar: 'لا يمكننا التعرف على بطاقة الهدايا.',
  },
  'tvg.giftcard.amount.less.min.load.amount': {
    en: 'Amount available is less than minimum balance required.',
    ar: 'المبلغ المتوفر أقل من الحد الأدنى للرصيد المطلوب.',
  },
  'tvg.giftcard.amount.more.max.load.amount': {
    en: 'Amount available is more than maximum balance eligible.',
    ar: 'المبلغ المتوفر أعلى من الحد الأقصى للرصيد المسموح به.',
  },
  'tvg.giftcard.invalid.amount.format': { en: 'Amount is incorrect.', ar: 'المبلغ غير صحيح.' },
  'tvg.giftcard.card.already.active': {
    en: 'You Gift Card is already active.',
    ar: 'بطاقة الهدايا مفعّلة بالفعل.',
  },
  'tvg.giftcard.invalid.claim.code': { en: 'Please enter a valid pin.', ar: 'يرجى إدخال رقم سري صحيح.' },
  'tvg.giftcard.redeem.amount.more.bill.amount': {
    en: 'Value of your gift card is more than your total bill.',
    ar: 'قيمة بطاقة الهدايا أعلى من إجمالي فاتورتك.',
  },
  'tvg.giftcard.incorrect.bill.amount': { en: 'Bill amount is incorrect.', ar: 'مبلغ الفاتورة غير صحيح.' },
  'tvg.giftcard.amount.less.min.redeem.amount': {
    en: 'Value of your Gift Card is less than your total bill.  You can pay the remaining amount with any other payment method.',
    ar: 'قيمة بطاقة الهدايا أقل من إجمالي فاتورتك. يمكنك دفع المبلغ المتبقي بأي طريقة دفع أخرى.',
  },
  'tvg.giftcard.amount.more.max.redeem.amount': {
    en: 'Your total bill amount is more than the maximum redemption allowed on Gift Cards.',
    ar: 'إجمالي فاتورتك أعلى من الحد الأقصى المسموح باستخدامه من بطاقات الهدايا.',
  },
  'tvg.giftcard.insufficient.balance': {
    en: 'There is insufficient balance in your Gift Card.',
    ar: 'لا يوجد رصيد كافٍ في بطاقة الهدايا.',
  },
  'tvg.giftcard.amount.cancel.more.original.transaction.amount': {
    en: 'Your cancellation amount exceeds your original transaction amount.',
    ar: 'مبلغ الإلغاء يتجاوز مبلغ العملية الأصلية.',
  },
  'tvg.giftcard.cancel.all.transactions.before.issue.transaction': {
    en: 'Requested cancel activation amount does not match the present card balance, kindly cancel all other transactions',
    ar: 'مبلغ إلغاء التفعيل المطلوب لا يطابق رصيد البطاقة الحالي، يرجى إلغاء جميع العمليات الأخرى',
  },
  'tvg.giftcard.card.already.deactivated': {
    en: 'Your Gift Card has been Deactivated.',
    ar: 'تم إيقاف بطاقة الهدايا.',
  },
  'tvg.giftcard.success': {
    en: 'You have successfully redeemed your Gift Card.',
    ar: 'تم استخدام بطاقة الهدايا بنجاح.',
  },
  'tvg.giftcard.unsuccessful': {
    en: 'Oops! something went wrong! Please try again later.',
    ar: 'عفوًا! حدث خطأ ما! يرجى المحاولة لاحقًا.',
  },
  'tvg.giftcard.client.server.error': {
    en: 'We are unable to connect to the Gift Card Provider. Please try again later.',
    ar: 'لا يمكننا الاتصال بمزوّد بطاقات الهدايا. يرجى المحاولة لاحقًا.',
  },
  'tvg.giftcard.invalid.input': {
    en: 'Your Gift Card number or pin is incorrect.',
    ar: 'رقم بطاقة الهدايا أو الرقم السري غير صحيح.',
  },
  'tvg.giftcard.exceed.attempts': {
    en: 'You have exceeded the number of attempts allowed.',
    ar: 'لقد تجاوزت عدد المحاولات المسموح به.',
  },
  'tvg.giftcard.cannot.cancel.input.mismatch': {
    en: 'Cannot Cancel Your Gift Card Redemption.',
    ar: 'لا يمكن إلغاء استخدام بطاقة الهدايا.',
  },
  'tvg.giftcard.cancel.amount.incorrect': { en: 'Amount incorrect', ar: 'المبلغ غير صحيح' },
  'tvg.giftcard.apply.limit.exceed': {
    en: 'No more cards can be applied.',
    ar: 'لا يمكن إضافة المزيد من البطاقات.',
  },
  'tvg.giftcard.card.deactivated': {
    en: 'Your Gift Card has been deactivated.',
    ar: 'تم إيقاف بطاقة الهدايا.',
  },
  'tvg.giftcard.already.applied': {
    en: 'You have already applied this Card.',
    ar: 'لقد أضفت هذه البطاقة من قبل.',
  },
  'tvg.giftcard.card.program.group.not.supported': {
    en: 'Your Gift Card is not supported.',
    ar: 'بطاقة الهدايا غير مدعومة.',
  },
  'tvg.giftcard.one.time.redemption': {
    en: 'Your Gift Card is allowed to be redeem only once.',
    ar: 'يمكن استخدام بطاقة الهدايا مرة واحدة فقط.',
  },
  'tvg.giftcard.merchant.not.authorized': {
    en: 'Your Gift Card is not supported.',
    ar: 'بطاقة الهدايا غير مدعومة.',
  },
  'tvg.giftcard.client.handshake.field.empty': {
    en: 'We are unable to reach to the Gift Card Provider. Please try again later.',
    ar: 'لا يمكننا الوصول إلى مزوّد بطاقات الهدايا. يرجى المحاولة لاحقًا.',
  },
  'tvg.giftcard.card.temporary.blocked': {
    en: 'Your Gift Card has been temporarily blocked.',
    ar: 'تم حظر بطاقة الهدايا مؤقتًا.',
  },
  'torvane.basket.validation.tvg.giftcard.redeem.failed': {
    en: 'We are unable to redeem your Gift Card.',
    ar: 'لا يمكننا استخدام بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.expired': {
    en: 'Your Gift Card has expired.',
    ar: 'انتهت صلاحية بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.state.deactivate': {
    en: 'Your Gift Card has been deactivated.',
    ar: 'تم إيقاف بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.not.activated': {
    en: 'Your Gift Card is not activated.',
    ar: 'لم يتم تفعيل بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.program.group.not.exists': {
    en: 'We cannot identify your Gift Card.',
    ar: 'لا يمكننا التعرف على بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.not.found': {
    en: 'Please enter a valid Gift Card number.',
    ar: 'يرجى إدخال رقم صحيح لبطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.invalid.input': {
    en: 'Your Gift Card number or pin is incorrect.',
    ar: 'رقم بطاقة الهدايا أو الرقم السري غير صحيح.',
  },
  'torvane.basket.validation.tvg.giftcard.card.temporary.blocked': {
    en: 'Your Gift Card has been temporarily blocked.',
    ar: 'تم حظر بطاقة الهدايا مؤقتًا.',
  },
  'torvane.basket.validation.tvg.giftcard.client.handshake.field.empty': {
    en: 'We are unable to reach the Gift Card Provider. Please try again later.',
    ar: 'لا يمكننا الوصول إلى مزوّد بطاقات الهدايا. يرجى المحاولة لاحقًا.',
  },
  'torvane.basket.validation.tvg.giftcard.unsuccessful': {
    en: 'We are unable to redeem your Gift Card.',
    ar: 'لا يمكننا استخدام بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.deactivated': {
    en: 'Your Gift Card has been deactivated.',
    ar: 'تم إيقاف بطاقة الهدايا.',
  },
  'torvane.basket.validation.tvg.giftcard.card.program.group.not.supported': {
    en: 'Your Gift Card is not supported.',
    ar: 'بطاقة الهدايا غير مدعومة.',
  },
  'torvane.basket.validation.tvg.giftcard.one.time.redemption': {
    en: 'Your Gift Card is allowed to be redeem only once.',
    ar: 'يمكن استخدام بطاقة الهدايا مرة واحدة فقط.',
  },
  'torvane.basket.validation.tvg.giftcard.merchant.not.authorized': {
    en: 'Your Gift Card is not supported.',
    ar: 'بطاقة الهدايا غير مدعومة.',
  },
  'tvg.giftcard.cannot.apply': {
    en: "You Can't apply this Gift Card.",
    ar: 'لا يمكنك استخدام بطاقة الهدايا هذه.',
  },
  'tvg.giftcard.currency.not.supported': {
    en: 'The currency is not supported for current region',
    ar: 'العملة غير مدعومة في المنطقة الحالية',
  },
};
