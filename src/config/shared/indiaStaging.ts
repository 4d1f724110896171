import { staging } from '../deployment';
import type { StorefrontConfig } from '../StorefrontConfig';
import { backendAddresses } from './backendAddresses';

/** What staging changes in the India storefront, whose values are plain. */
export const indiaStaging = (userInfo: string): StorefrontConfig => {
  const origin = staging.shopOrigin('orvella', 'in');
  return {
    staticPageUatCredentials: userInfo,
    hostName: origin,
    ...backendAddresses(origin, 'in'),
    htmlDomainName: origin.replace('//', `//${userInfo}`),
    algolia: {
      ...staging.searchApplication,
      indexPrefix: 'uat1_in',
      productIndex: 'uat_in_orvella_Product',
      categoryIndex: 'uat_in_orvella_Category',
    },
    strands: { apiKey: staging.recommendationKeys.in },
    gtm: { containerId: staging.tagManager },
  };
};
