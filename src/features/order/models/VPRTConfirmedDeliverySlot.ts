import { DateUtil } from '#/i18n/DateUtil';
import { isolated } from '#/i18n/isolated';
import { flag, model, one, text } from '#/utils/model';

export class VPRTDeliverySlot extends model('VPRTDeliverySlot', {
  deliverySlotEndTime: text('deliverySlotEndTime'),
  deliverySlotStartTime: text('deliverySlotStartTime'),
  deliverySlotdate: text('deliverySlotdate'),
  isExpress: flag('isExpress'),
}) {}

/** When an order's large items come. Date and window bring their own blanks, to stand within a sentence. */
export class VPRTConfirmedDeliverySlot extends model('VPRTConfirmedDeliverySlot', {
  key: text('key'),
  value: one(() => VPRTDeliverySlot, 'value'),
}) {
  get deliverySlotStartTime(): string {
    return this.value.deliverySlotStartTime;
  }
  get deliverySlotEndTime(): string {
    return this.value.deliverySlotEndTime;
  }
  get deliverySlotdate(): string {
    return ` ${DateUtil.withLocalMonth(this.value.deliverySlotdate)} `;
  }
  get deliverySlot(): string {
    return ` ${isolated(`${this.deliverySlotStartTime} - ${this.deliverySlotEndTime}`)} `;
  }
}
