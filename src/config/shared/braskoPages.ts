/*
 * Builds brasko's slot lists in order, so a later part replaces an earlier one under the same key.
 */
import { commonPages, type SlotLists, type Slots } from './slots';

export const braskoPages = (slots: Slots): SlotLists => ({
  ...commonPages,
  ...slots.departments('women', 'men', 'girls', 'boys', 'accessories', 'kids', 'travel', 'sports'),
  crossDepartmentSlotList: slots.crossDepartment(),
});
