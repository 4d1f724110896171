/** By whose names entries are kept: the group's apps on one phone have to find each other's. */
export { platformOS as storeOS } from '../device/platformOS';
