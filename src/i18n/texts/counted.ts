/**
 * Nouns after a count: `{{pieces, ${counted.item[0]}}}` reads "1 item" or "7 items". "#" stands for the number;
 * `countedForm` picks the form. Arabic has five, here as the object of a verb or after a preposition.
 */
export const counted = {
  item: [
    'counted(one: # item; other: # items)',
    'counted(one: قطعة واحدة; two: قطعتان; few: # قطع; other: # قطعة)',
  ],
  product: [
    'counted(one: # product; other: # products)',
    'counted(one: منتج واحد; two: منتجين; few: # منتجات; many: # منتجًا; other: # منتج)',
  ],
  point: [
    'counted(one: # point; other: # points)',
    'counted(one: نقطة واحدة; two: نقطتين; few: # نقاط; other: # نقطة)',
  ],
  rewardsPoint: [
    'counted(one: # Torvane Rewards point; other: # Torvane Rewards points)',
    'counted(one: نقطة واحدة; two: نقطتين; few: # نقاط; other: # نقطة)',
  ],
  velora: [
    'counted(one: # Velora; other: # Veloras)',
    'counted(one: نقطة فيلورا واحدة; two: نقطتي فيلورا; few: # نقاط فيلورا; other: # نقطة فيلورا)',
  ],
  person: [
    'counted(one: # person; other: # people)',
    'counted(one: متسوق واحد; two: متسوقان; few: # متسوقين; many: # متسوقًا; other: # متسوق)',
  ],
  giftCard: [
    'counted(one: # gift card; other: # gift cards)',
    'counted(one: بطاقة هدايا واحدة; two: بطاقتي هدايا; few: # بطاقات هدايا; other: # بطاقة هدايا)',
  ],
  hour: [
    'counted(one: # hour; other: # hours)',
    'counted(one: ساعة واحدة; two: ساعتين; few: # ساعات; other: # ساعة)',
  ],
  minute: [
    'counted(one: # minute; other: # minutes)',
    'counted(one: دقيقة واحدة; two: دقيقتين; few: # دقائق; other: # دقيقة)',
  ],
  month: [
    'counted(one: # month; other: # months)',
    'counted(one: شهر واحد; two: شهرين; few: # أشهر; many: # شهرًا; other: # شهر)',
  ],
} as const;
