import type { Text } from './Text';

/** The home page's two service messages; each country names its own free-shipping amount. */
export const serviceMessages = (
  shipping: Text,
  collect = '<b>استلمها بنفسك</b> - اشترِ أونلاين واستلم من المتجر',
) => ({
  en: [
    { message: shipping.en, image: 'shipping' },
    {
      message: '<b>Click & Collect </b>- order online and collect at a store of your choice for free',
      image: 'clickcollect',
    },
  ],
  ar: [
    { message: shipping.ar, image: 'shipping' },
    { message: collect, image: 'clickcollect' },
  ],
});

export const freeShippingAbove = (amount: number, currency: Text): Text => ({
  en: `<b>Free shipping </b>- on orders above ${currency.en} ${amount}`,
  ar: `<b>شحن مجّاني </b>- عند الشراء بأكثر من ${amount} ${currency.ar}`,
});
