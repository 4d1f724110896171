import { CommonService } from '#/api/CommonService';
import type { Region } from '#/models/Region';
import type { RegionArea } from '#/models/RegionArea';

/** The areas of a region; for a billing address, the states of a country. */
export const placesWithin = (code: string, isShipping: boolean): Promise<readonly (RegionArea | Region)[]> =>
  isShipping ? CommonService.fetchRegionAreas(code) : CommonService.fetchRegions(code);
