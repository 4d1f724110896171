export const errorsForBasket = { outOfStock: 'product.outofstock.error.msg' } as const;
