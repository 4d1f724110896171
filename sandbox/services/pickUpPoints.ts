import { countries } from '../data/countries';
import { type Station, stationsOf } from '../data/stations';
import type { Service } from '../service';
import { partnerKey, partnerPath } from '../shipping/pickUpPartner';
import { languageOf } from '../storefront';

type Query = Partial<Record<'lat' | 'lon' | 'lang' | 'appKey' | 'country', string>>;

const reach = 30;
const most = 12;

/** Near enough for a town. */
const kilometres = ({ position }: Station, lat: number, lon: number) =>
  111.2 * Math.hypot(position.latitude - lat, (position.longitude - lon) * Math.cos((lat * Math.PI) / 180));

/** The pickup partner's own service. It refuses with status 200 and a code of its own. */
export const open: Service = (app) => {
  app.get<{ Querystring: Query }>(`${partnerPath}/list`, async ({ query }) => {
    const [lat, lon] = [query.lat, query.lon].map((degrees) => Number.parseFloat(degrees ?? ''));
    const country = (query.country ?? 'ae').toLowerCase();
    const language = languageOf(query.lang);
    if (query.appKey !== partnerKey) return { msg: 'Invalid app key', code: 4001 };
    if (Number.isNaN(lat + lon) || !Object.hasOwn(countries, country))
      return { msg: 'Invalid parameters', code: 4002 };
    const station_list = stationsOf(country)
      .map((station) => ({
        station_id: station.id,
        site_id: String(station.number),
        collection_point_id: station.number,
        station_name: station.name[language],
        address_info: station.address[language],
        area_name: station.area.name[language],
        city: station.region.name[language],
        country: country.toUpperCase(),
        extra_info: station.hours[language],
        phone: `${countries[country].dialling}400${station.number}`,
        driver_name: `Route ${station.region.isocode}`,
        avl_limit: 40,
        lat: station.position.latitude,
        lng: station.position.longitude,
        distance: Number(kilometres(station, lat, lon).toFixed(2)),
      }))
      .filter(({ distance }) => distance <= reach)
      .sort((a, b) => a.distance - b.distance)
      .slice(0, most);
    return { msg: 'Success', code: 1001, data: { station_list } };
  });
};
