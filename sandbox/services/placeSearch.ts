import { ashore } from '../data/ashore';
import { quartersOf } from '../data/quarters';
import type { Service } from '../service';

type Query = {
  Querystring: Partial<Record<'input' | 'key' | 'language' | 'components' | 'place_id', string>>;
};

const path = '/places/maps/api/place';
const denied = { status: 'REQUEST_DENIED', error_message: 'You must use an API key.' };

const placesOf = (country: string, language?: string) =>
  quartersOf(country).map(({ area, region }) => ({
    area,
    names: `${area.name.en} ${region.name.en} ${area.name.ar} ${region.name.ar}`.toLowerCase(),
    description:
      language === 'ar' ? `${area.name.ar} - ${region.name.ar}` : `${area.name.en} - ${region.name.en}`,
  }));

/** The maps' search for places. It knows the areas of the address forms, and refuses with status 200. */
export const open: Service = (app) => {
  app.get<Query>(
    `${path}/autocomplete/json`,
    async ({ query: { key, input, components = '', language } }) => {
      if (!key) return { ...denied, predictions: [] };
      if (!input) return { status: 'INVALID_REQUEST', predictions: [] };
      const predictions = placesOf(components.replace('country:', ''), language)
        .filter(({ names }) => names.includes(input.toLowerCase()))
        .slice(0, 5)
        .map(({ area, description }) => ({ place_id: area.code, description, types: ['geocode'] }));
      return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
    },
  );

  app.get<Query>(`${path}/details/json`, async ({ query: { key, place_id = '', language } }) => {
    if (!key) return denied;
    const place = placesOf(place_id.slice(0, 2).toLowerCase(), language).find(
      ({ area }) => area.code === place_id,
    );
    if (!place) return { status: 'NOT_FOUND' };
    const { latitude: lat, longitude: lng } = ashore(place.area);
    return {
      status: 'OK',
      result: { formatted_address: place.description, geometry: { location: { lat, lng } } },
    };
  });
};
