import { without } from './slotOrder';
import { commonPages, type Slots } from './slots';

/** Some countries leave strips out of the older five departments. */
export const karvelPages = (slots: Slots, ...leftOut: string[]) => {
  const older = {
    ...slots.departments('household', 'furniture', 'newarrivals', 'babyandkids'),
    crossDepartmentSlotList: slots.crossDepartment(),
  };
  return {
    ...commonPages,
    ...Object.fromEntries(Object.entries(older).map(([page, list]) => [page, without(list, ...leftOut)])),
    ...slots.departments('falvo', 'dursk', 'continental', 'master'),
    ...slots.offers,
  };
};
