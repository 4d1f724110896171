import type { Text } from './Text';

export const paymentErrorMessage: Record<string, { title: Text; description?: Text }> = {
  'card.bin.not.supported': {
    title: { en: 'Sorry, your card could not be validated', ar: 'عذرًا، تعذر التحقق من صحة بطاقتك' },
    description: {
      en: 'It looks like there are technical issues with your bank. Please try a different card or payment method.',
      ar: 'يبدو أن هناك مشكلات فنية في المصرف الذي تتعامل معه  يرجى تجربة بطاقة أو طريقة دفع مختلفة.',
    },
  },
  'checkout.error.authorization.failed': {
    title: { en: "Sorry, something's gone wrong", ar: 'عذرًا، حدث خطأ ما' },
    description: {
      en: 'Please try again or use a different payment method',
      ar: 'يرجى المحاولة مرة أخرى أو استخدام طريقة دفع مختلفة.',
    },
  },
  'checkout.card.technical.tryagain.error': {
    title: { en: 'Sorry, your transaction could not be completed', ar: 'عذرًا، تعذر إتمام معاملتك' },
    description: {
      en: 'It looks like there are technical issues with your bank. Please try again or use a different payment method.',
      ar: 'يبدو أن هناك مشكلات فنية في المصرف الذي تتعامل معه. يرجى المحاولة مرة أخرى أو استخدام طريقة دفع مختلفة.',
    },
  },
  'checkout.card.technical.use.different.error': {
    title: { en: 'Sorry, your card could not be validated', ar: 'عذرًا، تعذر التحقق من صحة بطاقتك' },
    description: {
      en: 'It looks like there are technical issues with your bank. Please try a different card or payment method.',
      ar: 'يبدو أن هناك مشكلات فنية في المصرف الذي تتعامل معه. يرجى تجربة بطاقة أو طريقة دفع مختلفة.',
    },
  },
  'checkout.card.declined.by.bank.error': {
    title: {
      en: 'Sorry, your card was declined by your bank',
      ar: 'عذرًا، تم رفض بطاقتك من المصرف الذي تتعامل معه',
    },
    description: {
      en: 'Please try a different card or payment method.',
      ar: 'يرجى تجربة بطاقة أو طريقة دفع مختلفة.',
    },
  },
  'checkout.card.internet.issue.error': {
    title: { en: 'Sorry, your transaction could not be completed', ar: 'عذرًا، تعذر إتمام معاملتك' },
    description: {
      en: 'There was an issue with your internet connection or your bank. Please try again or use a different payment method.',
      ar: 'حدثت مشكلة في اتصالك بالإنترنت أو بالمصرف الذي تتعامل معه. يرجى المحاولة مرة أخرى أو استخدام طريقة دفع مختلفة.',
    },
  },
  'checkout.card.3d.secure.error': {
    title: {
      en: 'Sorry, your bank could not verify your identity',
      ar: 'عذرًا، لم يتمكن المصرف من التحقق من هويتك',
    },
    description: {
      en: "You may have entered an invalid password or verification code on your bank's authentication page. Please try again or use a different payment method.",
      ar: 'قد تكون أدخلت كلمة مرور أو رمز تحقق غير صالح في صفحة مصادقة المصرف. يرجى المحاولة مرة أخرى أو استخدام طريقة دفع مختلفة.',
    },
  },
  'checkout.card.insufficient.funds.error': {
    title: {
      en: 'Sorry, your bank has declined your transaction',
      ar: 'عذرًا، تم رفض معاملتك من المصرف الذي تتعامل معه',
    },
    description: {
      en: 'It looks like you have insufficient funds. Please try a different card or payment method.',
      ar: 'يبدو أنه ليس لديك أموال كافية. يرجى تجربة بطاقة أو طريقة دفع مختلفة.',
    },
  },
  'checkout.card.exceeded.withdrawl.limit.error': {
    title: { en: 'Sorry, your transaction has failed', ar: 'عذرًا، فشلت معاملتك' },
    description: {
      en: "It looks like you've exceeded your daily withdrawal limit on this card. Please try a different card or payment method.",
      ar: 'يبدو أنك قد تجاوزت حد السحب اليومي لهذه البطاقة. يرجى تجربة بطاقة أو طريقة دفع مختلفة.',
    },
  },
  'checkout.card.expired.error': {
    title: {
      en: 'Sorry, your bank has declined your transaction',
      ar: 'عذرًا، تم رفض معاملتك من المصرف الذي تتعامل معه',
    },
    description: {
      en: 'Your card may have expired or your details may be incorrect. Please check your details, or try a different card or payment method.',
      ar: 'ربما انتهت صلاحية بطاقتك أو قد تكون التفاصيل التي أدخلتها غير صحيحة. يرجى التحقق من التفاصيل الخاصة بك، أو تجربة بطاقة أو طريقة دفع مختلفة.',
    },
  },
  'checkout.card.invalid.details.error': {
    title: {
      en: 'Sorry, your card was declined by your bank',
      ar: 'عذرًا، تم رفض بطاقتك من المصرف الذي تتعامل معه',
    },
    description: {
      en: "Please try again after checking if you've entered your card details correctly, or use a different card.",
      ar: 'يرجى المحاولة مرة أخرى بعد التحقق مما إذا كنت قد أدخلت تفاصيل بطاقتك بشكل صحيح، أو استخدم بطاقة مختلفة.',
    },
  },
  'checkout.payment.pending.issue': {
    title: {
      en: 'Order received! Your payment is in progress & we’ll confirm your order in an hour.',
      ar: 'تم استلام الطلب! عملية الدفع قيد التنفيذ وسنقوم بتأكيد الطلب خلال ساعة واحدة.',
    },
  },
};
