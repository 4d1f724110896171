import { giftCardErrorMessages } from './giftCardErrorMessages';
import type { TextTable } from './Text';

/** Backend error key to the text the shopper reads. The keys keep the backend's spelling. */
export const apiErrorMessages: TextTable = {
  ...giftCardErrorMessages,
  'loyalty.global.error': {
    en: 'Error while creating Velora Account',
    ar: 'حدث خطأ أثناء إنشاء حساب فيلورا',
  },
  'product.threshold.error.msg': {
    en: 'Maximum allowed quantity for product exceeded',
    ar: 'تم تجاوز الحد الأقصى للكمية المسموح بها من المنتج',
  },
  'text.payment.error.cod.optiob.exceed.threshold': {
    en: 'Your order is above the limit for Cash on Delivery. Please choose another way to pay.',
    ar: 'تتجاوز قيمة طلبك الحد المسموح به للدفع عند الاستلام. يرجى اختيار طريقة دفع أخرى.',
  },
  'torvane.basket.validation.cart.voucher.expired': {
    en: 'We are sorry, this voucher is invalid. Please remove it to continue.',
    ar: 'نعتذر عن قبول هذه القسيمة فهي غير صحيحة. الرجاء إزالتها حتى نتمكن من المتابعة.',
  },
  'product.outofstock.error.msg': {
    en: 'Some of the products in the basket has gone Out Of Stock. Please remove to proceed with checkout',
    ar: 'لقد نفدت بعض المنتجات التي تتضمنها سلة التسوق من المخزون. الرجاء إزالتها حتى نتمكن من المتابعة لإجراء عملية الدفع.',
  },
  'product.lowstock.error.msg': {
    en: 'Some of the products in the basket has gone Out Of Stock. Please remove to proceed with checkout.',
    ar: 'لقد نفدت بعض المنتجات التي تتضمنها سلة التسوق من المخزون. الرجاء إزالتها حتى نتمكن من المتابعة لإجراء عملية الدفع.',
  },
  'product.discontinued.error.msg': {
    en: 'Some of the products in the basket has been discontinued. Please remove to proceed with checkout',
    ar: 'لقد توقف بيع بعض المنتجات التي تتضمنها سلة التسوق. الرجاء إزالتها حتى نتمكن من المتابعة لإجراء عملية الدفع.',
  },
  'radodir.codExceededThresholdPrice': {
    en: 'Oops. RadoDir is not possible because you have exceeded your Cash on Delivery order limit. To complete your order, use the Add to Basket button and checkout. You can also change your RadoDir preference to Credit or Debit Cards and complete your order.',
    ar: 'عفوًا. لا يمكن استخدام رادودير لكونك تجاوزت الحد الأقصى لقيمة الطلب المسموح بها مع خيار الدفع عند الاستلام. لاستكمال طلبك، استخدم زر أضف إلى السلة ثم قم بإجراء عملية الدفع والخروج. أو يمكنك تغيير تفضيلك من الدفع بواسطة رادودير إلى الدفع ببطاقات الائتمان أو بطاقات الخصم واستكمال طلبك.',
  },
  'payment.mode.not.supported': {
    en: "We're sorry! Please select a different payment mode as the current selection is not supported for your pincode.",
    ar: 'عذرًا! الرجاء اختيار طريقة دفع مختلفة حيث أن الخيار الحالي لطريقة الدفع غير متوفر بالنسبة للرمز البريدي الخاص بك.',
  },
  'radodir.cvv.notfound': { en: 'CVV not found', ar: 'لم يتم العثور على رمز CVV' },
  'radodir.radodir_ineligible': {
    en: 'Unable to complete your radodir order now. Please try again later',
    ar: 'لم نتمكن من إتمام طلبك المتّصل بخدمة رادودير الآن. يرجى إعادة المحاولة في وقتٍ لاحق.',
  },
  'radodir.freebundle.promotion.error': {
    en: "We're sorry, this offer is no longer available.",
    ar: 'للأسف لم يعد هذا العرض متوفرًا.',
  },
  DuplicateUidError: {
    en: 'An account with this email address already exists.',
    ar: 'يوجد حساب مسجل مسبقًا بعنوان البريد الإلكتروني هذا.',
  },
  'pdp.radodir.order.error.general': {
    en: 'Unable to complete your radodir order now. Try again later.',
    ar: 'لم نتمكن من إتمام طلبك المتّصل بخدمة رادودير الآن. يرجى إعادة المحاولة في وقتٍ لاحق.',
  },
  'billingAddress.not.found': {
    en: 'Unable to use this card. No billing address attached to this card.',
    ar: 'لم نتمكن من استخدام هذه البطاقة، إذ لا يوجد عنوان استلام فاتورة متصل بها.',
  },
  'billingAddress.region.not.found': {
    en: 'Unable to use this card. Billing address does not have region. Please update your billing address.',
    ar: 'لم نتمكن من استخدام هذه البطاقة، إذ لا يتضمن عنوان استلام الفاتورة اسم المنطقة. يرجى تحديث عنوان استلام الفاتورة الذي قمت بإدخاله.',
  },
  'billingAddress.country.not.found': {
    en: 'Unable to use this card. Billing address does not have a country. Please update your billing address.',
    ar: 'لم نتمكن من استخدام هذه البطاقة، إذ لا يتضمن عنوان استلام الفاتورة اسم الدولة. يرجى تحديث عنوان استلام الفاتورة الذي قمت بإدخاله.',
  },
  'cart.delivery.address.missing': {
    en: 'There is no shipping address attached, go to shipping page and add valid address.',
    ar: 'لا يوجد عنوان للشحن والتوصيل يتصل بهذا الطلب، يرجى الانتقال إلى صفحة الشحن وإضافة عنوانٍ صحيح.',
  },
  'cart.delivery.mode.missing': {
    en: 'Please choose a delivery method.',
    ar: 'يرجى اختيار طريقة التوصيل.',
  },
  'cart.voucher.expired': {
    en: 'The applied voucher is expired, go to basket page and remove your voucher.',
    ar: 'انتهت صلاحية القسيمة المستعملة، يرجى الانتقال إلى صفحة سلة التسوق لإزالة هذه القسيمة.',
  },
  'payment.availability.missing': {
    en: 'Payment failed due to server down.',
    ar: 'لم تنجح عملية الدفع نظرًا لوجود عطلٍ في المخدّم.',
  },
  'cart.paymentinfo.missing': {
    en: 'Please fill in your payment information.',
    ar: 'يرجى إدخال المعلومات الخاصة بعملية الدفع.',
  },
  'cart.paymentmode.missing': { en: 'Payment Mode is missing', ar: 'طريقة الدفع غير موجودة' },
  'loyalty.partner.unreachable': {
    en: 'Uh oh, we are unable to connect to Velora. Please try again after a few minutes. Sorry!',
    ar: 'نأسف حدث خطأ ما، يرجى المحاولة لاحقًا',
  },
  'loyalty.not.enough.points': { en: '', ar: '' },
  'loyalty.redeem.failed': { en: '', ar: '' },
  'loyalty.card.is.not.ok.to.redeem': {
    en: '',
    ar: 'عفوًا! بطاقتك ليست معدة بعد لاسترداد النقاط. يرجى الاتصال بخدمة العملاء.',
  },
  'loyalty.minimum.points.to.redeem': { en: '', ar: '' },
  'cart.entries.missing': { en: 'The basket has no items.', ar: 'لا توجد أي منتجات في سلة التسوق.' },
  'cart.calculation.error': {
    en: "We're sorry, there is a error during payment.",
    ar: 'نعتذر، فقد حدث خطأ أثناء إجراء عملية الدفع.',
  },
  'cart.generic.global.error': {
    en: "We're sorry, we can't place this order right now. Please try again.",
    ar: 'نعتذر عن عدم تمكننا من تسجيل هذا الطلب في الوقت الحالي. يرجى إعادة المحاولة.',
  },
  'cart.generic.checkout.global.error': {
    en: 'A few of your products are out of stock. Please remove them now from your basket and continue.',
    ar: 'بعض المنتجات الموجودة في سلة التسوق غير متوفرة في المخزن. يرجى إزالتها من سلة التسوق الخاصة بك للمتابعة.',
  },
  'reservation.failure.code': {
    en: 'A few of your products are out of stock. Please remove them now from your basket and continue.',
    ar: 'بعض المنتجات الموجودة في سلة التسوق غير متوفرة في المخزن. يرجى إزالتها من سلة التسوق الخاصة بك للمتابعة.',
  },
  'cart.validation.failed': { en: '', ar: '' },
  'pdp.product.notfound': { en: 'The product has been discontinued.', ar: 'توقف بيع هذا المنتج.' },
  'No slot is available': {
    en: "We're sorry, we're unable to deliver your Karvel products at the moment. Check back later or continue shopping our other brands",
    ar: 'نأسف، لا يمكننا توصيل منتجات كارفل في الوقت الحالي. يرجى المحاولة في وقت لاحق أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'checkout.error.authorization.failed': {
    en: 'Sorry, your payment attempt has failed. Please try a different card or payment method.',
    ar: 'عذرًا، لقد فشلت محاولة الدفع. يرجى التأكد من معلوماتك أو تجربة طريقة دفع أخرى.',
  },
  'checkout.placeOrder.failed': {
    en: "We're sorry, we can't place this order right now. Please try again.",
    ar: 'نعتذر عن عدم تمكننا من تسجيل هذا الطلب في الوقت الحالي. يرجى إعادة المحاولة.',
  },
  'place.order.error.msg.generic': {
    en: "We're sorry, we can't place this order right now. Please try again.",
    ar: 'نعتذر عن عدم تمكننا من تسجيل هذا الطلب في الوقت الحالي. يرجى إعادة المحاولة.',
  },
  'radodir.system.error': {
    en: 'Unable to complete your radodir order now. Try again later.',
    ar: 'لم نتمكن من إتمام طلبك المتّصل بخدمة رادودير الآن. يرجى إعادة المحاولة في وقتٍ لاحق.',
  },
  InsufficientStockError: {
    en: 'Stock not available try again later.',
    ar: 'المنتج غير متوفر في المخزون. يرجى إعادة المحاولة لاحقًا.',
  },
  'torvane.karvel.delivery.error.message': {
    en: 'Delivery is not available in the selected Area.',
    ar: 'خدمة التوصيل غير متوفرة في المنطقة المحددة.',
  },
  'get.billing.details.error': {
    en: "We're sorry, there is a error during Address.",
    ar: 'نعتذر، فهناك خطأ ما في العنوان',
  },
  'torvane.nimbra.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Nimbra products at the moment. Check back later or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا في الوقت الحالي. يرجى المحاولة في وقت لاحق أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'torvane.nimbra.delivery.items.remove.error.message': {
    en: "We're sorry, we're unable to deliver your Nimbra products at the moment. Please remove them from your basket and proceed to checkout.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا في الوقت الحالي. يرجى إزالتها من سلة التسوق لإتمام الشراء.',
  },
  'torvane.nimbra.delivery.restricted.slot.error.message': {
    en: "We're sorry, we're unable to deliver your Nimbra products at the moment. Check back later or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا في الوقت الحالي. يرجى المحاولة في وقت لاحق أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'torvane.common.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Karvel and Nimbra products at the moment. Please remove them from your basket and proceed to checkout.",
    ar: 'نأسف، لا يمكننا توصيل منتجات كارفل ونيمبرا في الوقت الحالي. يرجى إزالتها من سلة التسوق لإتمام الشراء.',
  },
  'torvane.quillon.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Quillon products at the moment. Check back later or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات كويلون في الوقت الحالي. يرجى المحاولة في وقت لاحق أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'clickcollect.cart.ineligible': {
    en: 'Your cart is not eligible for click and collect',
    ar: 'سلّة التسوّق الخاصة بك غير مؤهلة لخدمة استلمها بنفسك',
  },
  'clickcollect.pos.invalid.ineligible': {
    en: 'Selected store is not eligible for cart',
    ar: 'لا يمكن استلام منتجات سلة التسوق من المتجر المحدد',
  },
  'clickcollect.pos.invalid': {
    en: 'Selected store does not exist',
    ar: 'المتجر المحدد غير موجود',
  },
  'clickcollect.invalid.input': {
    en: 'Certain input provided by you is invalid',
    ar: 'بعض البيانات التي أدخلتها غير صحيحة',
  },
  'clickcollect.invalid.payment.mode': {
    en: "We're sorry, Cash on Delivery is not available for Click & Collect. Please use your Credit or Debit Card to pay for your order.",
    ar: 'نأسف، الدفع عند الاستلام غير متوفر مع خدمة استلمها بنفسك. يرجى استخدام بطاقة الائتمان أو بطاقة الخصم لدفع قيمة طلبك.',
  },
  'voucher.not.found': {
    en: "We're sorry, this promo code is invalid. Please try again.",
    ar: 'نأسف، هذا الرمز الترويجي غير صحيح. يرجى المحاولة مرة أخرى.',
  },
  'voucher.apply.limit.exceeded': {
    en: 'You have exceed the number of vouchers limit for an order.',
    ar: 'لقد تجاوزت الحد الأقصى لعدد القسائم المسموح بها في الطلب الواحد.',
  },
  'voucher.cannot.be.redeemed': { en: 'Voucher cannot be redeemed', ar: 'لا يمكن استخدام هذه القسيمة' },
  'checkout.error.invalid.sadadolp': {
    en: "The SADAD ID you've entered is incorrect. Please try again",
    ar: 'رقم حساب سداد الذي أدخلته غير صحيح. يرجى المحاولة مرة أخرى',
  },
  'checkout.error.invalid.sadad.otp': {
    en: "The SADAD password you've entered is incorrect. Please try again.",
    ar: 'كلمة مرور سداد التي أدخلتها غير صحيحة. يرجى المحاولة مرة أخرى.',
  },
  'checkout.error.sadad.insufficient.funds': {
    en: "We're sorry, you don't have sufficient funds in your SADAD account. Please check and try again.",
    ar: 'نأسف، لا يوجد رصيد كافٍ في حساب سداد الخاص بك. يرجى التحقق والمحاولة مرة أخرى.',
  },
  'torvane.quillon.karvel.nonVprt.delivery.error.message': {
    en: "We're sorry, we're unable to deliver the Quillon and Karvel products below. Please remove these products or select a different shipping address to continue.",
    ar: 'نأسف، لا يمكننا توصيل منتجات كويلون وكارفل المدرجة أدناه. يرجى إزالة هذه المنتجات أو اختيار عنوان توصيل آخر للمتابعة.',
  },
  'torvane.nimbra.quillon.karvel.nonVprt.delivery.error.message': {
    en: "We're sorry, we're unable to deliver the Nimbra, Quillon and Karvel products below. Please remove these products or select a different shipping address to continue.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا وكويلون وكارفل المدرجة أدناه. يرجى إزالة هذه المنتجات أو اختيار عنوان توصيل آخر للمتابعة.',
  },
  'torvane.nimbra.quillon.nonVprt.delivery.error.message': {
    en: "We're sorry, we're unable to deliver the Nimbra and Quillon products below. Please remove these products or select a different shipping address to continue.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا وكويلون المدرجة أدناه. يرجى إزالة هذه المنتجات أو اختيار عنوان توصيل آخر للمتابعة.',
  },
  'torvane.nimbra.karvel.nonVprt.delivery.error.message': {
    en: "We're sorry, we're unable to deliver the Nimbra and Karvel products below. Please remove these products or select a different shipping address to continue.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا وكارفل المدرجة أدناه. يرجى إزالة هذه المنتجات أو اختيار عنوان توصيل آخر للمتابعة.',
  },
  'torvane.quillon.karvel.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Quillon and Karvel products to this address. Please select a different shipping address or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات كويلون وكارفل إلى هذا العنوان. يرجى اختيار عنوان توصيل آخر أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'torvane.nimbra.quillon.karvel.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Nimbra, Quillon and Karvel products to this address. Please select a different shipping address or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا وكويلون وكارفل إلى هذا العنوان. يرجى اختيار عنوان توصيل آخر أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'torvane.nimbra.quillon.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Nimbra and Quillon products to this address. Please select a different shipping address or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا وكويلون إلى هذا العنوان. يرجى اختيار عنوان توصيل آخر أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'torvane.nimbra.karvel.delivery.error.message': {
    en: "We're sorry, we're unable to deliver your Nimbra and Karvel products to this address. Please select a different shipping address or continue shopping our other brands.",
    ar: 'نأسف، لا يمكننا توصيل منتجات نيمبرا وكارفل إلى هذا العنوان. يرجى اختيار عنوان توصيل آخر أو متابعة التسوق من علاماتنا التجارية الأخرى.',
  },
  'loyalty.verification.otp.invalid': {
    en: 'Entered OTP is incorrect',
    ar: 'رمز التحقق الذي أدخلته غير صحيح',
  },
  'product.minimum.price.display': {
    en: 'The actual product price has been lower than the price offered.',
    ar: 'سعر المنتج الفعلي أقل من السعر المعروض.',
  },
  'checkout.error.purchase.failed': {
    en: 'Sorry, your payment did not work, please check your product and try again.',
    ar: 'عذرًا، لم تنجح عملية الدفع. يرجى التحقق من المنتج والمحاولة مرة أخرى.',
  },
  'torvane.karvel.delivery.items.remove.error.message': {
    en: "We're sorry, we're unable to deliver your Karvel products at the moment. Please remove them from your basket and proceed to checkout.",
    ar: 'نأسف، لا يمكننا توصيل منتجات كارفل في الوقت الحالي. يرجى إزالتها من سلة التسوق لإتمام الشراء.',
  },
  'torvane.karvel.delivery.restricted.slot.error.message': {
    en: "We're sorry, we're unable to deliver your Karvel products at the moment. Check back later or continue shopping our other brands",
    ar: 'نأسف، لا يمكننا توصيل منتجات كارفل في الوقت الحالي. يرجى المحاولة لاحقًا أو متابعة التسوق من علاماتنا الأخرى.',
  },
  'torvane.quillon.delivery.restricted.slot.error.message': {
    en: "We're sorry, we're unable to deliver your Quillon products at the moment. Check back later or continue shopping our other brands",
    ar: 'نأسف، لا يمكننا توصيل منتجات كويلون في الوقت الحالي. يرجى المحاولة لاحقًا أو متابعة التسوق من علاماتنا الأخرى.',
  },
  'vprt.slot.notavailable.error.message': {
    en: "Oops! The delivery slot you've chosen is no longer available. Please select a new delivery date and time.",
    ar: 'عذرًا، لم يعد موعد التوصيل الذي اخترته متاحًا. يرجى اختيار تاريخ ووقت جديدين.',
  },
  'torvane.quillon.delivery.items.remove.error.message': {
    en: "We're sorry, we're unable to deliver your Quillon products at the moment. Please remove them from your basket and proceed to checkout.",
    ar: 'نأسف، لا يمكننا توصيل منتجات كويلون في الوقت الحالي. يرجى إزالتها من سلة التسوق لإتمام الشراء.',
  },
  'loyalty.server.shutdown.orderplace': {
    en: 'Oops! We cannot redeem your points at this moment because of some technical problem.',
    ar: 'عذرًا، تعذّر استخدام نقاطك الآن بسبب مشكلة تقنية.',
  },
  'torvaneshops.delivery.not.available': {
    en: 'Sorry, a few products are not available in your location. Please try a different location.',
    ar: 'عذرًا، بعض المنتجات غير متوفرة في موقعك. يرجى تجربة موقع آخر.',
  },
  'mobile.number.already.used.message': {
    en: 'This number is already in use. Please try a different number.',
    ar: 'هذا الرقم مستخدم بالفعل. يرجى تجربة رقم آخر.',
  },
  VoucherOperationError: {
    en: "We're sorry, this promo code is invalid. Please try again",
    ar: 'نأسف، هذا الرمز الترويجي غير صحيح. يرجى المحاولة مرة أخرى',
  },
  ValidationError: {
    en: 'This number is already in use. Please try a different number.',
    ar: 'هذا الرقم مستخدم بالفعل. يرجى تجربة رقم آخر.',
  },
};
