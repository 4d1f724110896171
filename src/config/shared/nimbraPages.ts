import type { SlotLists, Slots } from './slots';

// Pages of nimbra and of its Bahrain sister.
export const babyDepartments = ['maternity', 'newborn', 'baby', 'toddler', 'kids', 'gifts', 'toys'];
export const babyPages = ['clothing', 'babygear', 'nurseryandfeeding'];

/** Two Android department pages that keep an order of their own. */
export const androidBabyPages = ({ site }: Slots): SlotLists => {
  const clothing = `${site}-nbclothing-department`;
  const moms = `${site}-nbbabyandmoms-department`;
  return {
    nbclothingDepartmentSlotList: [
      `${clothing}PageCentreRowBannerSlot`,
      `${clothing}PageRotatingBannerSlot`,
      'HTML-strip',
      `${clothing}page-productCarousal1Slot`,
      `${clothing}page-productCarousal3Slot`,
      'Review-Banner-Card',
      'Buy-It-Again-Rail',
      `${clothing}page-productCarousal2Slot`,
    ],
    nbbabyandmomsDepartmentSlotList: [
      `${moms}PageRotatingBannerSlot`,
      'HTML-strip',
      `${moms}page-productCarousal2Slot`,
      `${moms}page-productCarousal3Slot`,
      `${moms}PageCentreRowBannerSlot`,
      'Review-Banner-Card',
      'Buy-It-Again-Rail',
      `${moms}page-productCarousal1Slot`,
    ],
  };
};
