import { modelOf } from '#/api/endpoint';
import { ConfigHelper } from '#/config/ConfigHelper';
import { ApiClient } from '#/http/ApiClient';
import { StockAvailability } from './StockAvailability';

interface Question {
  readonly url: string;
  readonly accessToken: string;
  readonly data: object;
}

/** Milliseconds. The page waits for the answer, and can do without it. */
const longestWait = 8000;

/** A client of its own: the shopper's token and the app's headers are the commerce backend's alone. */
const SVIClient = () => new ApiClient({ baseUrl: ConfigHelper.getServiceAddress('stock') });

export const SviRepository = {
  /** The product names the address and brings the token. */
  getStockData: async ({ url, accessToken, data }: Question): Promise<StockAvailability> =>
    modelOf(StockAvailability)(
      await SVIClient().request(
        {
          method: 'POST',
          url,
          data,
          headers: {
            Authorization: `Bearer ${accessToken}`,
            'Content-Type': 'application/json',
            'Cache-Control': 'no-cache',
          },
        },
        { apiName: '', timeout: longestWait },
      ),
    ),
};
