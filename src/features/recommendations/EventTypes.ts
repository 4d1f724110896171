/** What a request tells the experience service about the shopper and the page. */
export const EventTypes = {
  CART: 'monetate:context:Cart',
  COORDINATES: 'monetate:context:Coordinates',
  CUSTOM_VARIABLES: 'monetate:context:CustomVariables',
  DECISION_REQUEST: 'monetate:decision:DecisionRequest',
  IP_ADDRESS: 'monetate:context:IpAddress',
  PAGE_VIEW: 'monetate:context:PageView',
  PRODUCT_DETAIL_VIEW: 'monetate:context:ProductDetailView',
  PRODUCT_THUMBNAIL_VIEW: 'monetate:context:ProductThumbnailView',
  PURCHASE: 'monetate:context:Purchase',
  USER_AGENT: 'monetate:context:UserAgent',
} as const;
