/*
 * Builds the Saudi settings for nimbra. Both platforms start from the common pages and baby
 * departments, then spread their own short department lists over them, so the later entries decide
 * what each platform shows.
 */
import { favouritesApplication } from '../deployment';
import { androidHome, iosHome } from '../shared/home';
import { androidBabyPages, babyDepartments, babyPages } from '../shared/nimbraPages';
import { tagged } from '../shared/searchTags';
import { replaced } from '../shared/slotOrder';
import { commonPages } from '../shared/slots';
import { saudi } from './saudi';

export const nimbra = saudi('nimbra', (slots) => {
  const pages = { ...commonPages, ...slots.departments(...babyDepartments) };
  // Fixes the second argument to true, as the iOS shortDepartments call does, for pages whose key
  // differs from the word their list is built from: nurseryDepartmentSlotList and
  // feedingDepartmentSlotList both use 'nurseryandfeeding'.
  const short = (word: string) => slots.shortDepartment(word, true);
  // Car seats and health and safety share this one changed babygear list, while activityandgear
  // takes the list without the replacement.
  const seats = replaced(short('babygear'), 4, 'nimbrasa-nurseryandfeeding-babygear-productCarousal3Slot');
  return {
    algolia: { ...favouritesApplication, tagFilter: tagged('nimbra', 'brasko') },
    allowedSlots: {
      ios: {
        ...pages,
        homepage: slots.home(iosHome('Nimbra', 'nimbra')),
        ...slots.shortDepartments([...babyPages, 'nbbabyandmoms', 'nbclothing'], true),
        babyclothingDepartmentSlotList: short('clothing'),
        kidsclothingDepartmentSlotList: short('clothing'),
        activityandgearDepartmentSlotList: short('babygear'),
        nurseryDepartmentSlotList: short('nurseryandfeeding'),
        feedingDepartmentSlotList: short('nurseryandfeeding'),
        carseatsDepartmentSlotList: seats,
        healthandsafetyDepartmentSlotList: seats,
      },
      android: {
        ...pages,
        homepage: slots.home(androidHome()),
        ...slots.shortDepartments(babyPages),
        ...androidBabyPages(slots),
      },
    },
  };
});
