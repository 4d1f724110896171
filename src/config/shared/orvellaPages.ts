import type { SlotLists, Slots } from './slots';

export const orvellaDepartments = [
  'home',
  'beauty',
  'school',
  'fashionaccessories',
  'homedecor',
  'homefragrance',
];

/** Departments that most countries still show on the older page as well. */
export const olderDepartments = (slots: Slots, twice = false): SlotLists => ({
  ovbeautyDepartmentSlotList: slots.shortDepartment('beauty', twice),
  ovhomeDepartmentSlotList: slots.shortDepartment('home', twice),
  ovyouthDepartmentSlotList: slots.shortDepartment('teens', twice),
});
