/** The backend's words for an order's status, in both languages. */
export const OrderStatusType = {
  Processing: 'processing',
  Completed: 'completed',
  Cancelled: 'cancelled',
  Placed: 'placed',
  Returned: 'returned',
  Delivered: 'delivered',
  CompletedAr: 'منجز',
  CancelledAr: 'تم الإلغاء',
  DeliveredAr: 'تم التوصيل',
  ReturnedAr: 'عاد',
  OnValidation: 'Verifying payment',
  OnValidationAr: 'جارٍ التحقق من الدفع',
} as const;

export type OrderStatusType = (typeof OrderStatusType)[keyof typeof OrderStatusType];
