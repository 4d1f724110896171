import { type VendorCall, vendorHooks } from '#/platform/vendors/played/recorded';

beforeEach(() => {
  vendorHooks.__vendorCalls = [];
  vendorHooks.__vendorFaults = {};
});

/** What this vendor's library was asked in this test: each call's name, then its arguments. */
export const vendorCalls = (vendor: VendorCall['vendor']): unknown[][] =>
  (vendorHooks.__vendorCalls ?? []).flatMap((made) =>
    made.vendor === vendor ? [[made.call, ...made.args]] : [],
  );
