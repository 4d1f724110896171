import { HybrisApiNames } from '#/http/HybrisApiNames';
import { Country } from '#/models/Country';
import { EmiPartnerBank } from '#/models/EmiPartnerBank';
import { Pincode } from '#/models/Pincode';
import { Region } from '#/models/Region';
import { RegionArea } from '#/models/RegionArea';
import { endpoint, listOf, modelOf } from './endpoint';

const names = HybrisApiNames.common;
const site = '/v2/{siteId}/{language}';

/** Places and banks that many features offer for choice. */
export const CommonRepository = {
  getCountries: endpoint('GET', `${site}/getAllCountries`, names.getCountries, listOf(Country, 'countries')),
  getRegions: endpoint('GET', `${site}/regions`, names.getRegions, listOf(Region, 'regions')),
  getRegionAreas: endpoint(
    'GET',
    `${site}/region/areas`,
    names.getRegionAreas,
    listOf(RegionArea, 'regionAreas'),
  ),
  getPincodeDetails: endpoint(
    'POST form',
    `${site}/pincode/{pincode}`,
    names.getPincodeDetails,
    modelOf(Pincode),
  ),
  getEmiPartnerBanks: endpoint(
    'GET',
    `${site}/emiPartnerBanks`,
    names.getEmiPartnerBanks,
    listOf(EmiPartnerBank, 'emiPartnerBankList'),
  ),
};
