export const ProductVariants = {
  COLOR: 'TVGColorVariantProduct',
  SIZE: 'TVGSizeVariantProduct',
} as const;
