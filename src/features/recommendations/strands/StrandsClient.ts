/*
 * Sets up the client for the 'recommendations' service under the path '/api2'.
 */
import { serviceClient } from '#/api/serviceClient';

export const StrandsClient = serviceClient('recommendations', '/api2');
