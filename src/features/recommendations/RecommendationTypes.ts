/** The kinds of rail: asked for as the variable `recommendation`, answered as an action's `component`. */
export const RecommendationTypes = {
  YOU_MAY_ALSO_LIKE: 'you_may_also_like',
  CUSTOMERS_ALSO_VIEWED: 'customers_also_viewed',
  SIMPLIFIED_AREA_SELECTOR: 'simplifiedAreaSelector',
  VIEW_SIMILAR_PRODUCTS: 'view_similar_products',
} as const;
