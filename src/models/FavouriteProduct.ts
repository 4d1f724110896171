import { many, maybe, model, settable } from '#/utils/model';
import { Pagination } from './Pagination';
import { WishListEntry } from './WishListEntry';

/** One page of the backend's wishlist. */
export class FavouriteProduct extends model('FavouriteProduct', {
  pagination: maybe(() => Pagination, 'pagination'),
  wishListEntries: settable(many(() => WishListEntry, 'wishlistEntries')),
}) {}
