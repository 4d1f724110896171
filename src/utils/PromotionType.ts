export const PromotionType = {
  fixed: 'fixed price',
  percentageDiscount: 'percentage discount',
  staffDiscount: 'staff discount promotion',
} as const;
