import { Pagination } from '#/models/Pagination';
import { Region } from '#/models/Region';
import { StoreModel } from '#/models/StoreModel';
import { many, model, one } from '#/utils/model';

export class Regions extends model('Regions', { regions: many(() => Region, 'regions') }) {}

/** Every shop of the brand in the country, and the regions to look in. */
export class StoreLocator extends model('StoreLocator', {
  pagination: one(() => Pagination, 'pagination'),
  pointOfServicess: many(() => StoreModel, 'pointOfServicess'),
  regions: one(() => Regions, 'regions'),
}) {}
