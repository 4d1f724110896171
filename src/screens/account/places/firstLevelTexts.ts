import { ConfigHelper } from '#/config/ConfigHelper';

const emirates = {
  title: 'common:selectCityArea',
  select: 'common:selectEmirate',
  search: 'common:searchEmirate',
} as const;
const cities = {
  title: 'common:selectCityAndArea',
  select: 'common:selectCity',
  search: 'common:searchCities',
} as const;

/** What the picker calls the first level of a shipping address: only one country has emirates. */
export const firstLevelTexts = () => (ConfigHelper.getCountryCode() === 'ae' ? emirates : cities);
