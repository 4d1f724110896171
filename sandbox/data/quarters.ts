import { textOf } from './countries';
import { type Area, type Region, regions } from './places';

/** India's addresses know no areas: its towns stand in. "Region|name|latitude|longitude". */
const indianTowns = [
  'IN-KA|Bengaluru|12.9716|77.5946',
  'IN-KA|Mysuru|12.2958|76.6394',
  'IN-MH|Mumbai|19.0760|72.8777',
  'IN-MH|Pune|18.5204|73.8567',
  'IN-DL|New Delhi|28.6139|77.2090',
  'IN-TN|Chennai|13.0827|80.2507',
  'IN-TG|Hyderabad|17.3850|78.4867',
  'IN-WB|Kolkata|22.5726|88.3639',
].map((line) => line.split('|'));

const townsOf = ({ isocode }: Region): Area[] =>
  indianTowns
    .filter(([region]) => region === isocode)
    .map(([, name, latitude, longitude], index) => ({
      code: `${isocode}-${index + 1}`,
      name: textOf(`${name}|${name}`),
      latitude,
      longitude,
    }));

/** The places of a country that have a name and a position. */
export const quartersOf = (country: string): { region: Region; area: Area }[] =>
  regions
    .filter((region) => region.country === country)
    .flatMap((region) => [...region.areas, ...townsOf(region)].map((area) => ({ region, area })));
