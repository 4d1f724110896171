import type { FastifyRequest } from 'fastify';
import { type Customer, customerOf } from '../customers';
import { ashore } from '../data/ashore';
import { conceptAnswer } from '../data/concepts';
import { countries, countryAnswer } from '../data/countries';
import { allShopsOf, type Shop, shopsOf } from '../data/stores';
import { mobiles } from '../mobiles';
import { perCustomer } from '../perCustomer';
import { invalid } from '../refusal';
import type { Service } from '../service';
import { conceptsOf, findStorefront, originOf } from '../storefront';
import { areaAnswer, regionAnswer, regionAnswers } from './places';

interface Contact {
  readonly customerEmail: string;
  readonly customerMobile: string;
  readonly customerName: string;
}

interface StoreChoice {
  /** The brand's code with the chosen store's name. */
  readonly names: Map<string, string>;
  contact?: Contact;
}

export const storeChoices = () => perCustomer((): StoreChoice => ({ names: new Map() }));

export function storeAnswer(shop: Shop, request: FastifyRequest, isDefault: boolean) {
  const { language } = request.call;
  const { area, region, title } = shop;
  return {
    name: shop.name,
    rmsStoreCode: shop.number,
    displayName: title[language],
    workingHours: language === 'ar' ? 'يوميًا من 10 صباحًا إلى 10 مساءً' : 'Daily 10:00 AM - 10:00 PM',
    isClickCollect: region.country !== 'in',
    isDefault,
    street: title[language],
    town: region.name[language],
    distance: 0,
    geoPoint: ashore(area),
    concept: conceptAnswer(shop.concept, language, originOf(request)),
    address: {
      id: `store-${shop.number}`,
      line1: title[language],
      ...(region.country === 'in' && { town: area.name[language] }),
      phone: `${countries[region.country].dialling}4000${shop.number}`,
      formattedAddress: [title, area.name, region.name]
        .map((name) => name[language])
        .join(language === 'ar' ? '، ' : ', '),
      region: regionAnswer(region, language),
      area: areaAnswer(area, region, language),
      country: countryAnswer(region.country, language),
    },
  };
}

const contactOf = ({ uid, firstName, lastName }: Customer, customerMobile: string): Contact => ({
  customerEmail: uid,
  customerMobile,
  customerName: `${firstName} ${lastName}`.trim(),
});

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user';
  const choiceOf = (request: FastifyRequest) =>
    state.part(storeChoices)(customerOf(request.call, state).uid, request.call.storefront.country);

  app.post('/v2/:site/:language/storeLocator', async (request) => {
    const { storefront, language } = request.call;
    const shops = allShopsOf(storefront.country, storefront.concept);
    return {
      pagination: { currentPage: 0, pageSize: shops.length, totalPages: 1, totalResults: shops.length },
      pointOfServicess: shops.map((shop) => storeAnswer(shop, request, false)),
      regions: {
        regions: regionAnswers(storefront.country, language),
      },
    };
  });

  app.get(`${path}/getCustomerDefaultPOS`, async (request) => {
    const { country } = request.call.storefront;
    const { names } = choiceOf(request);
    return {
      customerdefaultPOSList: conceptsOf[country].map((concept) => {
        const shop = shopsOf(country, concept).find(({ name }) => name === names.get(concept));
        return {
          concept: conceptAnswer(concept, request.call.language, originOf(request)),
          ...(shop && { defaultPOS: storeAnswer(shop, request, true) }),
        };
      }),
    };
  });

  app.get(`${path}/getPOSPerConcept`, async (request) => {
    const { storefront, input } = request.call;
    const { concept } = findStorefront(
      storefront.country,
      (input.conceptCode ?? storefront.concept).toLowerCase(),
    );
    const customer = customerOf(request.call, state);
    const choice = choiceOf(request);
    return {
      pointOfServicess: shopsOf(storefront.country, concept).map((shop) =>
        storeAnswer(shop, request, choice.names.get(concept) === shop.name),
      ),
      customerContactData:
        choice.contact ?? contactOf(customer, state.part(mobiles)(customer.uid, storefront.country).number),
    };
  });

  app.post(`${path}/updateDefaultPOS`, async (request) => {
    const { country } = request.call.storefront;
    const {
      conceptCode = '',
      name,
      customerContact,
    } = request.body as {
      conceptCode?: string;
      name?: string;
      customerContact?: Contact;
    };
    const concept = conceptCode.toLowerCase();
    const shop = shopsOf(country, concept).find((known) => known.name === name);
    if (!shop) throw invalid('name', 'clickcollect.pos.invalid.ineligible');
    const choice = choiceOf(request);
    choice.names.set(concept, shop.name);
    choice.contact = customerContact;
    return {};
  });
};
