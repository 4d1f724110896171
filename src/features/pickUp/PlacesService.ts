/*
 * Turns typed text into place suggestions, and a chosen suggestion into an address with
 * coordinates, through the Google Places web service. Both methods build their parameters with
 * `call` and turn a rejected request into undefined, so callers need no catch for it.
 */
import { endpointOf, record } from '#/api/endpoint';
import { serviceClient } from '#/api/serviceClient';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';

export interface PlaceSuggestion {
  readonly place_id: string;
  readonly description: string;
}

export interface PlaceDetail {
  readonly formatted_address: string;
  readonly geometry: { readonly location: { readonly lat: number; readonly lng: number } };
}

const client = serviceClient('places', '/maps/api/place');
const endpoint = endpointOf(() => client.instance);
const autocomplete = endpoint('GET', '/autocomplete/json', 'places/autocomplete', record);
const details = endpoint('GET', '/details/json', 'places/details', record);

/**
 * Key and language are read at each call, so a change of language counts from the next request.
 */
const call = (params: Record<string, string>) => ({
  params: { ...params, key: ConfigHelper.getGoogleMapsAPIKey(), language: I18nService.isRTL ? 'ar' : 'en' },
  timeout: 15_000,
});

/** The search refuses with status 200. */
const answered = ['OK', 'ZERO_RESULTS'];

/** The search for an area or a street in the shop's country. What fails, gives nothing. */
export const PlacesService = {
  async suggest(input: string): Promise<readonly PlaceSuggestion[] | undefined> {
    const components = `country:${ConfigHelper.getCountryCode()}`;
    const answer = await autocomplete(call({ input, types: 'geocode', components })).catch(() => undefined);
    // A rejected request leaves `answer` undefined, which becomes the text 'undefined' and is not
    // in the list either.
    if (!answered.includes(String(answer?.status))) return;
    // An empty list means that nothing was found, undefined that the search failed.
    return Array.isArray(answer?.predictions) ? answer.predictions : [];
  },
  async detailOf({ place_id }: PlaceSuggestion): Promise<PlaceDetail | undefined> {
    const answer = await details(call({ place_id, fields: 'formatted_address,geometry' })).catch(
      () => undefined,
    );
    // The status is not looked at here; an answer without a location gives undefined.
    const place = answer?.result as PlaceDetail | undefined;
    return place?.geometry?.location ? place : undefined;
  },
};
