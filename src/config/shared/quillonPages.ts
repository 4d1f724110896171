import { replaced } from './slotOrder';
import type { SlotLists, Slots } from './slots';

export const homeDepartments = [
  'bedroom',
  'living',
  'kids',
  'diningandkitchen',
  'decorandfurnishing',
  'bathroom',
];
export const rooms = [
  'bathroom',
  'kitchen',
  'furniture',
  'decorandfurnishings',
  'livingroom',
  'diningroom',
  'bedroom',
  'kidsandyouth',
].map((room) => `qlx${room}`);

/** The Android room pages; the dining room's first carousel has no "qlx" in its name. */
export const androidRooms = (slots: Slots): SlotLists => {
  const lists = slots.shortDepartments(rooms);
  return {
    ...lists,
    qlxdiningroomDepartmentSlotList: replaced(
      lists.qlxdiningroomDepartmentSlotList,
      2,
      `${slots.site}-diningroom-departmentpage-productCarousal1Slot`,
    ),
  };
};
