import { prodConfig } from '#/config/prodConfig';
import type { Storefront } from '../storefront';

type SlotTable = Readonly<Record<string, readonly string[] | undefined>>;
type Tables = Readonly<
  Record<string, Readonly<Record<string, { readonly allowedSlots?: unknown } | undefined>>>
>;

/** The slots that the storefront's app may show on a page, on either platform. */
export function slotsOf({ country, concept }: Storefront, pageKey: string): string[] {
  const slots = (prodConfig as Tables)[country][concept]?.allowedSlots as
    | { readonly ios: SlotTable; readonly android: SlotTable }
    | undefined;
  return [...new Set([...(slots?.ios[pageKey] ?? []), ...(slots?.android[pageKey] ?? [])])];
}

/** Not every storefront's table calls the list of a department's page the same. */
export const departmentSlotsOf = (storefront: Storefront, department: string): string[] =>
  ['DepartmentSlotList', 'DepartmentPage', 'departmentpage'].flatMap((ending) =>
    slotsOf(storefront, department + ending),
  );
