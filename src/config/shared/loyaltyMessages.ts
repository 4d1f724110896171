import type { Text, TextTable } from './Text';

const unreachable: Text = {
  en: 'Uh oh. we are unable to connect to Velora. Please try again after few minutes. Sorry !',
  ar: 'الاتصال متعذّر حاليًا مع برنامج "فيلورا". يرجى إعادة المحاولة في وقت لاحق.',
};
const numberInUse: Text = {
  en: 'This mobile number is associated with another account. Please provide a different mobile number.',
  ar: ' رقم الهاتف المحمول هذا مرتبط بحساب آخر. يرجى تقديم رقم هاتف مختلف.',
};

/** Error reason of the loyalty programme to the text the shopper reads. Blanks at the start belong to the texts. */
export const loyaltyApiErrorMessages: TextTable = {
  'loyalty.data.not.found': unreachable,
  'loyalty.partner.unreachable': unreachable,
  'loyalty.exception.unknown': unreachable,
  'loyalty.operation.not.permitted': unreachable,
  'loyalty.account.creation.failed': unreachable,
  'loyalty.account.linking.failed': unreachable,
  'loyalty.account.save.failure': unreachable,
  'loyalty.customer.linking.blocked': unreachable,
  'loyalty.global.error': unreachable,
  'loyalty.card.enquiry.limit.exceeded': unreachable,
  'loyalty.otp.request.limit.exceeded': unreachable,
  'loyalty.missing.mobile.number': unreachable,
  'loyalty.card.already.linked': unreachable,
  'loyalty.card.invalid': {
    en: 'You have entered an invalid Velora card number, please try again.',
    ar: 'لقد قمت بإدخال رقم غير صحيح لبطاقة "فيلورا"، يرجى إعادة المحاولة.',
  },
  'loyalty.card.inactive': {
    en: 'The card number you have entered is inactive.',
    ar: 'رقم البطاقة الذي أدخلته غير نشط.',
  },
  'loyalty.account.link.mobile.number.unmatched': {
    en: 'The mobile number associated with this Velora card is not the same as in your account. Please link a card with the same number or create a new Velora account.',
    ar: 'رقم الهاتف المتحرك المرتبط ببطاقة فيلورا هذه مختلف عن الرقم المرتبط بحسابك. يرجى ربط البطاقة مع الحساب باستخدام نفس الرقم، أو إنشاء حساب جديد.',
  },
  'loyalty.link.mobile.number.already.used': {
    en: 'The mobile number associated with this Velora card is associated with another account. Please link a different or create a new Velora account.',
    ar: 'رقم الهاتف المتحرك المرتبط ببطاقة فيلورا هذه مرتبط بحساب آخر. يرجى ربط حساب آخر أو إنشاء حساب جديد.',
  },
  'loyalty.otp.expired': {
    en: 'Your verification code is expired, try resend and create new one.',
    ar: 'رمز التحقق الخاص بك منتهي الصلاحية، الرجاء معاودة الإرسال وإنشاء رمزٍ جديد.',
  },
  'loyalty.invalid.otp.entered': {
    en: 'This verification code is incorrect, please try again.',
    ar: 'الرمز الذي أدخلته غير صحيح، يرجى المحاولة مرة أخرى.',
  },
  'failed.to.delink.card': {
    en: 'Failed to delink the card. Please try again later.',
    ar: 'فشل إلغاء ربط البطاقة. يرجى إعادة المحاولة لاحقًا.',
  },
  'loyalty.link.mobile.number.present.with.ecom': numberInUse,
  'loyalty.mobile.number.already.used': numberInUse,
  'loyalty.mobile.no.account': {
    en: 'Sorry, we could not find a Velora account with this mobile number. Please create a new Velora account.',
    ar: 'عفوًا، لم نستطيع العثور على حساب فيلورا لهذا الرقم، برجاء إنشاء حساب جديد.',
  },
  'loyalty.mobile.unlinked.account': {
    en: 'The Velora account associated with this mobile number is already displayed here. Please link this Velora account.',
    ar: 'حساب فيلورا لرقم الهاتف الذي أدخلته معروض هنا بالفعل، برجاء ربط الحساب.',
  },
  'loyalty.mobile.linked.account': {
    en: ' Sorry, your mobile number is already in use.',
    ar: 'عفوًا، رقم الهاتف مستخدم بالفعل.',
  },
};

export const loyaltyApiSuccessMessages: TextTable = {
  'loyalty.sso.link.success': {
    en: "You've successfully linked your Velora account.",
    ar: 'لقد نجحت في ربط حساب فيلورا.',
  },
  'loyalty.sso.link.success.mobile.update.ecomm': {
    en: 'Your Velora account has been successfully linked and your mobile number has been updated in your Shopping account.',
    ar: 'لقد تم ربط حساب فيلورا بنجاح، وتم تحديث رقم هاتفك المتصل بحساب التسوق.',
  },
  'loyalty.sso.link.success.mobile.update.velora': {
    en: 'Your Velora account has been successfully linked and your mobile number has been updated in your Velora account.',
    ar: 'لقد تم ربط حساب فيلورا بنجاح، وتم تحديث رقم الهاتف المتصل بحساب فيلورا.',
  },
  'loyalty.sso.create.success': {
    en: "You've successfully created and linked your Velora account.",
    ar: 'لقد قمت بإنشاء حسابك وربطه بحساب فيلورا بنجاح.',
  },
  'loyalty.sso.create.success.mobile.update.ecomm': {
    en: 'Your Velora account has been successfully created & linked and your mobile number has been updated in your Shopping account.',
    ar: 'لقد نجحت في إنشاء وربط حساب فيلورا، وتم تحديث رقم هاتفك الخاص بحساب التسوق.',
  },
};
