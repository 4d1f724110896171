import type { Text } from './countries';

interface Campaign {
  readonly title: readonly [Text, Text];
  readonly button: Text;
}

const campaign = (en: string, ar: string): Campaign => {
  const [en1, en2, enButton] = en.split(' / ');
  const [ar1, ar2, arButton] = ar.split(' / ');
  return {
    title: [
      { en: en1, ar: ar1 },
      { en: en2, ar: ar2 },
    ],
    button: { en: enButton, ar: arButton },
  };
};

/** What banners say, in two lines and a button. */
export const campaigns: Readonly<Record<string, Campaign>> = {
  season: campaign('The new / season edit / Shop now', 'تشكيلة / الموسم الجديد / تسوّق الآن'),
  sale: campaign('Up to / 50% off / Shop the sale', 'خصم يصل / إلى النصف / تسوّق العروض'),
  favourites: campaign('Loved by / everyone / See favourites', 'القطع / الأكثر مبيعًا / شاهد المزيد'),
  delivery: campaign('Delivered / to your door / Find out more', 'نوصل طلبك / إلى باب بيتك / اعرف المزيد'),
  gifts: campaign('Gifts that / say it all / Find a gift', 'هدايا / تُسعد الجميع / اختر هدية'),
  weekend: campaign('Weekend / specials / Shop now', 'عروض / نهاية الأسبوع / تسوّق الآن'),
  pickup: campaign('Pick it up / near you / Find a place', 'استلم طلبك / بالقرب منك / اختر المكان'),
};
