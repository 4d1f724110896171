import type { Entries } from '#/features/cart/models/Entries';
import type { EntriesSectionList } from '#/features/cart/models/EntriesSectionList';
import { FieldError } from '#/features/cart/models/FieldError';
import { Picker } from '#/features/cart/models/Picker';
import { CancelReturnUtils } from '#/features/order/CancelReturnUtils';
import { theme } from '#/theme/theme';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ConceptSections } from './ConceptSections';
import { GiftCardOrderEntryRow } from './GiftCardOrderEntryRow';
import { OrderEntryRow } from './OrderEntryRow';
import type { ReasonOption } from './ReturnReason';

interface Props {
  entries: readonly Entries[];
  entriesByConcept: readonly EntriesSectionList[];
  isCartTypeGiftCard?: boolean;
  openInCancelReturnMode?: boolean;
  openedInMode?: 'cancel' | 'return' | '';
  reasonCodes?: readonly ReasonOption[];
  onImagePressCallback?(entry: Entries): void;
  /** These two get all the order's lines, with a changed copy in the place of the one concerned. */
  onCheckboxPress?(entries: Entries[]): void;
  onReasonCodeUpdateWith?(entries: Entries[]): void;
  onResendPress?(entry: Entries): void;
}

type Notes = Partial<Pick<Entries, 'isActive' | 'picker' | 'reasonDescription' | 'fieldError'>>;

const logoSize = { height: 20, width: theme.viewport.width / 5 };

/** The lines of an order that was placed. The margins at its sides are its screen's. */
export function OrderEntriesSectionList({ entries, reasonCodes, ...props }: Props) {
  // The rows are drawn from copies, so a line is known by its place in the order.
  const noted = ({ entryIndex }: Entries, notes: Notes) =>
    entries.map((entry) =>
      entry.entryIndex === entryIndex ? Object.assign(ObjectMapper.copy(entry), notes) : entry,
    );

  function giveReason(entry: Entries, code: string, note = '') {
    const reason = reasonCodes?.find(({ value }) => value === code);
    if (!reason) return;
    props.onReasonCodeUpdateWith?.(
      noted(entry, {
        picker: new Picker(reason.value, reason.label),
        reasonDescription: note.trim() ? note : '',
        fieldError: new FieldError('', ''),
      }),
    );
  }

  const renderRow = (entry: Entries) =>
    props.isCartTypeGiftCard ? (
      <GiftCardOrderEntryRow entry={entry} onResendPress={() => props.onResendPress?.(entry)} />
    ) : (
      <OrderEntryRow
        entry={entry}
        showCheckbox={
          props.openInCancelReturnMode &&
          CancelReturnUtils.isCancellationReturnAllowedFor(entry.statusValue, props.openedInMode)
        }
        reasonCodes={reasonCodes}
        onImagePressCallback={props.onImagePressCallback}
        onPress={() => props.onCheckboxPress?.(noted(entry, { isActive: !entry.isActive }))}
        onDropdownDonePress={(code, note) => giveReason(entry, code, note)}
      />
    );
  return <ConceptSections sections={props.entriesByConcept} logoSize={logoSize} renderRow={renderRow} />;
}
