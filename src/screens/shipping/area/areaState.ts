import type { Address } from '#/models/Address';
import type { Price } from '#/models/Price';
import type { Tapped } from '../slots/slotRules';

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
  /** Refused where the large items cannot be brought. */
  readonly slots: 'settled' | 'loading' | 'failed' | 'refused';
  readonly slotsError?: string;
  /** None while the shopper has tapped no day. It outlasts a new list of days for the same area. */
  readonly tapped?: Tapped;
  readonly sameDay: 'unknown' | 'loading' | 'refused' | Price;
  readonly wantsSameDay: boolean;
  /** Slots were refused in this visit, here or elsewhere. */
  readonly wasEverRefused: boolean;
}

export type AreaEvent =
  | { readonly type: 'entered'; readonly area?: Area; readonly sameDay: AreaState['sameDay'] }
  | { readonly type: 'sameDayAnswered'; readonly area: Area; readonly cost?: Price }
  | { readonly type: 'slotsFailed'; readonly message: string; readonly isRefusal?: boolean }
  | { readonly type: 'picked'; readonly tapped: Tapped }
  | { readonly type: 'slotsAsked' | 'slotsArrived' | 'speedChanged' };

export const noArea: AreaState = {
  slots: 'settled',
  sameDay: 'unknown',
  wantsSameDay: false,
  wasEverRefused: false,
};

export function areaReducer(state: AreaState, event: AreaEvent): AreaState {
  switch (event.type) {
    case 'entered':
      return { ...noArea, area: event.area, sameDay: event.sameDay, wasEverRefused: state.wasEverRefused };
    case 'sameDayAnswered':
      return event.area === state.area ? { ...state, sameDay: event.cost ?? 'refused' } : state;
    case 'speedChanged':
      return { ...state, wantsSameDay: !state.wantsSameDay };
    case 'slotsAsked':
      return { ...state, slots: 'loading', slotsError: undefined };
    case 'slotsArrived':
      return { ...state, slots: 'settled' };
    case 'slotsFailed':
      return {
        ...state,
        slots: event.isRefusal ? 'refused' : 'failed',
        slotsError: event.message,
        wasEverRefused: state.wasEverRefused || !!event.isRefusal,
      };
    case 'picked':
      return { ...state, tapped: event.tapped };
  }
}
