import type { Address } from '#/models/Address';
import type { Price } from '#/models/Price';
import type { SlotPick } from '../slots/slotRules';

export interface Area {
  readonly code: string;
  readonly region: string;
}

/** None for an address that lacks one of the two, as all in India do. */
export const areaOf = ({ area, region }: Pick<Address, 'area' | 'region'>): Area | undefined =>
  area?.code && region?.isoCode ? { code: area.code, region: region.isoCode } : undefined;

/** All that holds for one area only. */
export interface AreaState {
  readonly area?: Area;
  readonly slots: 'settled' | 'loading' | 'failed';
  readonly slotsError?: string;
  /** None while the shopper has tapped no day. */
  readonly pick?: SlotPick;
  readonly sameDay: 'unknown' | 'loading' | 'refused' | Price;
  readonly wantsSameDay: boolean;
  /** Slots failed in this visit, here or elsewhere. */
  readonly hasEverFailed: boolean;
}

export type AreaEvent =
  | { readonly type: 'entered'; readonly area?: Area; readonly sameDay: AreaState['sameDay'] }
  | { readonly type: 'sameDayAnswered'; readonly area: Area; readonly cost?: Price }
  | { readonly type: 'slotsFailed'; readonly message: string }
  | { readonly type: 'picked'; readonly pick: SlotPick }
  | { readonly type: 'slotsAsked' | 'slotsArrived' | 'speedChanged' };

export const noArea: AreaState = {
  slots: 'settled',
  sameDay: 'unknown',
  wantsSameDay: false,
  hasEverFailed: false,
};

export function areaReducer(state: AreaState, event: AreaEvent): AreaState {
  switch (event.type) {
    case 'entered':
      return { ...noArea, area: event.area, sameDay: event.sameDay, hasEverFailed: state.hasEverFailed };
    case 'sameDayAnswered':
      return event.area === state.area ? { ...state, sameDay: event.cost ?? 'refused' } : state;
    case 'speedChanged':
      return { ...state, wantsSameDay: !state.wantsSameDay };
    case 'slotsAsked':
      return { ...state, slots: 'loading', slotsError: undefined, pick: undefined };
    case 'slotsArrived':
      return { ...state, slots: 'settled' };
    case 'slotsFailed':
      return { ...state, slots: 'failed', slotsError: event.message, hasEverFailed: true };
    case 'picked':
      return { ...state, pick: event.pick };
  }
}
