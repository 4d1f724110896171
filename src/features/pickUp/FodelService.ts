/*
 * Passes the gateway's station request on under another name.
 */
import { FodelServiceGateway } from './FodelServiceGateway';

export const FodelService = { getFodelStoresForDetails: FodelServiceGateway.getFodelStores };
