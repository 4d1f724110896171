import { isolated } from '#/i18n/isolated';
import { dispensable, flag, model, number, required, settable, text } from '#/utils/model';

/** A time window for delivery. The chosen one is sent back as it stands. */
export class Slot extends model('Slot', {
  /** "DD-MM-YYYY". */
  date: settable(text('date')),
  capacityType: text('capacityType'),
  pk: text('pk'),
  concept: settable(text('concept')),
  endTime: text('endTime'),
  startTime: text('startTime'),
  slotNo: number('slotNo'),
  expressSlot: settable(flag('expressSlot')),
  forceSlotFlag: flag('forceSlotFlag'),
  id: text('id'),
}) {
  constructor(endTime?: string, startTime?: string, slotNo?: number) {
    super({ endTime, startTime, slotNo });
  }

  get getFormattedStartEndTime(): string {
    return isolated([this.startTime, this.endTime].filter(Boolean).join(' - '));
  }
}

/** A window that can be chosen: one without both its times is not on offer. */
export class OfferedSlot extends dispensable(
  'Slot',
  { endTime: required(text('endTime')), startTime: required(text('startTime')) },
  Slot,
) {}
