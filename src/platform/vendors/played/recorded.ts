import { standIn } from '../standIn';
import type { LinkDelivery, MarketingTaps, VendorSdks } from '../VendorSdks';

export interface VendorCall {
  readonly vendor: keyof VendorSdks;
  readonly call: string;
  readonly args: readonly unknown[];
}

/** For tests, and for a look in the browser's console. */
export interface VendorHooks {
  /** The newest calls. */
  __vendorCalls?: VendorCall[];
  /** Vendors that are out of order. */
  __vendorFaults?: Partial<Record<keyof VendorSdks, 'throws' | 'hangs'>>;
  /** Plays what comes from outside. */
  __vendors?: {
    deliverLink(delivery: LinkDelivery): void;
    tap<Name extends keyof MarketingTaps>(name: Name, tap: MarketingTaps[Name]): void;
  };
}

export const vendorHooks = globalThis as VendorHooks;

const limit = 2000;

export const recorded = <Sdk extends object>(vendor: keyof VendorSdks, answers?: Partial<Sdk>): Sdk =>
  standIn(answers, (call, args, answer) => {
    vendorHooks.__vendorCalls ??= [];
    // A copy, as a library's native side would get it.
    if (vendorHooks.__vendorCalls.push({ vendor, call, args: JSON.parse(JSON.stringify(args)) }) > limit)
      vendorHooks.__vendorCalls.shift();
    const fault = vendorHooks.__vendorFaults?.[vendor];
    if (fault === 'throws') throw new Error(`${vendor}.${call} is out of order`);
    return fault === 'hangs' ? new Promise(() => undefined) : answer();
  });
