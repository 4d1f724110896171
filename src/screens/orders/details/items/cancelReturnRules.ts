import type { Entries } from '#/features/cart/models/Entries';
import { FieldError } from '#/features/cart/models/FieldError';
import { CancelReturnUtils } from '#/features/order/CancelReturnUtils';
import type { OrderDetails } from '#/features/order/models/OrderDetails';
import type { CancelReturnItem } from '#/features/order/OrderActions';
import { I18nService } from '#/i18n/I18nService';
import { ObjectMapper } from '#/utils/ObjectMapper';

export type CancelReturnMode = 'cancel' | 'return';

const { t } = I18nService;

export const takesPart = (entry: Entries, mode?: CancelReturnMode): boolean =>
  CancelReturnUtils.isCancellationReturnAllowedFor(entry.statusValue, mode);

export function modesOffered({ entries, ...order }: OrderDetails): CancelReturnMode[] {
  const allowed = (['cancel', 'return'] as const).filter((mode) => entries.some((it) => takesPart(it, mode)));
  if (order.cartType !== 'GIFTCARD') return allowed;
  if (order.cancelEligible && order.returnsEligible) return ['cancel', 'return'];
  return order.cancelEligible || order.returnsEligible ? allowed.slice(-1) : [];
}

export const withNotes = (
  entry: Entries,
  notes: Partial<Pick<Entries, 'isActive' | 'fieldError'>>,
): Entries => Object.assign(ObjectMapper.copy(entry), notes);

/** What is missing before this line can be returned. */
function faultOf({ isActive, picker, reasonDescription }: Entries): FieldError | undefined {
  if (!isActive) return undefined;
  if (!picker.value.trim()) return new FieldError('Picker', t('myAccount:pleaseSelectAReason'));
  const lacksNote = picker.value === CancelReturnUtils.reasonNotListed && !reasonDescription.trim();
  return lacksNote ? new FieldError('ReasonNote', t('checkOut:pleaseComment')) : undefined;
}

/** The backend wants a plain line's numbers as texts, and those of a bundle's items as numbers. */
function requestItem(entry: Entries, cancelReason?: string) {
  const reason = cancelReason ?? entry.picker.value;
  const note = entry.reasonDescription || null;
  if (!entry.hasBundledEntries)
    return {
      entryNumber: String(entry.entryNumber),
      qty: String(entry.quantity),
      reason,
      bundles: null,
      note,
    };
  const bundles = entry.entries.map(({ entryNumber, quantity }) => ({
    entryNumber,
    qty: quantity,
    reason: cancelReason ? null : reason,
  }));
  return { reason, bundles, note };
}

export interface CancelReturnChoice {
  readonly mode?: CancelReturnMode;
  /** One for all the lines. */
  readonly cancelReason: string;
  readonly pickUpAddress: string;
}

type Verdict =
  | { readonly alert: string }
  | { readonly marked: Entries[] }
  | { readonly addressId?: string; readonly returnCancelDataList: CancelReturnItem[] };

/** The first obstacle, as an alert or as marks on the lines; else what is sent. */
export function judgeRequest(
  { entries, clickCollect }: Pick<OrderDetails, 'entries' | 'clickCollect'>,
  { mode, cancelReason, pickUpAddress }: CancelReturnChoice,
): Verdict {
  const ticked = entries.filter(({ isActive }) => isActive);
  if (mode === 'cancel') {
    if (ticked.length === 0) return { alert: t('myAccount:pleaseSelectItemsToCancel') };
    if (!cancelReason) return { alert: t('myAccount:pleaseChooseAReasonForCancellation') };
    // There is no box for a note here, so no reason may ask for one.
    return { returnCancelDataList: ticked.map((entry) => requestItem(entry, cancelReason)) };
  }
  if (ticked.length === 0) return { alert: t('myAccount:pleaseSelectItemsToReturn') };
  if (ticked.some(({ picker }) => picker.value === ''))
    return { alert: t('myAccount:pleaseSelectAReasonForReturn') };
  if (ticked.some(faultOf))
    return {
      marked: entries.map((entry) => withNotes(entry, { fieldError: faultOf(entry) ?? entry.fieldError })),
    };
  if (clickCollect && !pickUpAddress) return { alert: t('myAccount:pleaseSelectPickupAddress') };
  return {
    addressId: clickCollect ? pickUpAddress : undefined,
    returnCancelDataList: ticked.map((entry) => requestItem(entry)),
  };
}
