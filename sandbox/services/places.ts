import { countries, countryAnswer } from '../data/countries';
import { type Area, findRegion, postalAreas, type Region, regions } from '../data/places';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { usualDays } from '../shipping/deliveryTime';
import type { Language } from '../storefront';

export const regionAnswer = ({ isocode, country, name }: Region, language: Language) => ({
  countryIso: country.toUpperCase(),
  isocode,
  isocodeShort: isocode.slice(3),
  name: name[language],
  warehouseCode: `WH-${isocode}`,
});

export const regionAnswers = (country: string, language: Language) =>
  regions.filter((region) => region.country === country).map((region) => regionAnswer(region, language));

export const areaAnswer = (
  { code, name, latitude, longitude }: Area,
  region: Region,
  language: Language,
) => ({
  code,
  name: name[language],
  active: true,
  latitude,
  longitude,
  emirate: regionAnswer(region, language),
});

export const commerce: Service = (app) => {
  app.get('/v2/:site/:language/getAllCountries', async ({ call }) => ({
    countries: Object.keys(countries).map((code) => countryAnswer(code, call.language)),
  }));

  app.get('/v2/:site/:language/regions', async ({ call }) => {
    const country = (call.input.country || call.storefront.country).toLowerCase();
    if (!countries[country]) throw invalid('country', `Unknown country "${country}"`);
    return {
      regions: regionAnswers(country, call.language),
    };
  });

  app.get('/v2/:site/:language/region/areas', async ({ call }) => {
    const region = findRegion(call.input.region);
    if (!region) throw invalid('region', `Unknown region "${call.input.region}"`);
    return { regionAreas: region.areas.map((area) => areaAnswer(area, region, call.language)) };
  });

  app.post<{ Params: { pincode: string } }>(
    '/v2/:site/:language/pincode/:pincode',
    async ({ call, params }) => {
      const area = /^\d{6}$/.test(params.pincode) ? postalAreas[params.pincode.slice(0, 3)] : undefined;
      const state = findRegion(area?.region);
      if (!area || !state) throw invalid('pincode', 'We do not deliver to this pincode yet');
      const mode = (code: string, name: string) => ({ code, name, enabled: true, threshold: 0 });
      return {
        pincode: params.pincode,
        city: area.town,
        state: regionAnswer(state, call.language),
        deliveryEstimate: usualDays,
        deliveryEstimateMsg: `Delivered in ${usualDays} business days to`,
        paymentModes: [mode('CREDIT_CARD', 'Credit card'), mode('COD_PAYMENT_MODE', 'Cash on delivery')],
      };
    },
  );
};
