import { CommonService } from '#/api/CommonService';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { ConfigHelper } from '#/config/ConfigHelper';
import { technical } from '#/http/technicalTexts';
import { CMSProductRail } from '#/models/CMSProductRail';
import { logger } from '#/utils/logger';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { RecommendationActions } from '../recommendations/RecommendationActions';
import { every, everyInCountry, read, request, run, type Work, watcher } from '../workflow';
import { CMSUtils } from './CMSUtils';
import { contentRequest, sitePage } from './contentRequest';
import { HomeActions as A } from './HomeActions';
import { HomeRepository } from './HomeRepository';
import { HomeSelector } from './HomeSelector';
import { reviewWorkflow } from './reviewWorkflow';

const appId = () => ConfigHelper.getAppId();
const logs = (message: string) => (error: Error) => [() => logger.error(message, error)];

/** Loads one of the site's pages, which the request must name. */
const named =
  <T>(load: (pageId: string) => Promise<T>) =>
  async (asked?: { readonly pageId: string }): Promise<T> => {
    if (!asked) throw new Error(technical('Missing Page ID'));
    return load(sitePage(asked.pageId));
  };

/** The products in sight on the home page tell the recommendation service what goes with them. */
function* fetchRecommendations(): Work {
  const visible = yield* read(HomeSelector.getVisibleProductsInProductCarousels);
  const products = visible.length > 0 ? visible : [new CMSProductRail({ variantType: '000000' })];
  const departmentId = yield* read(HomeSelector.getDepartmentId);
  if (products[0]) products[0].departmentId = departmentId ?? '';
  yield* run([RecommendationActions.getYouMayAlsoLikeProductsForHome(products)]);
}

/** Fetches what the shop's editors fill, the trace id, and what the home screen shows besides. */
export const watchGetCMSPageData = watcher(
  everyInCountry(
    A.getCMSPageData,
    request(
      named(async (pageId) =>
        HomeRepository.getCmsPage(await contentRequest({ fields: 'OPTIMIZED', appId: appId(), pageId })),
      ),
      (page) => [A.getCMSPageSuccess(page)],
      ({ message }) => [A.getCMSPageFailure(message)],
    ),
  ),
  everyInCountry(
    A.getNavigationNode,
    request(
      named(async (pageId) =>
        HomeRepository.getNavigationNodes(
          await contentRequest({ appId: appId(), fields: 'OPTIMIZED', pageId }),
        ),
      ),
      (tree) => [A.getNavigationNodeSuccess(ObjectMapper.serialize(tree))],
      ({ message }) => [A.getNavigationNodeFailure(message)],
    ),
  ),
  everyInCountry(
    A.getOffers,
    request(
      async () =>
        HomeRepository.getOffersPage(
          await contentRequest({ appId: appId(), fields: 'FULL', pageId: sitePage('offerspage') }),
        ),
      (page) => [A.getOffersSuccess(page)],
      ({ message }) => [A.getOffersError(message)],
    ),
  ),
  everyInCountry(
    A.getEmptyMessages,
    request(
      async () => {
        const { language } = await CommonService.getBasePathParams();
        return HomeRepository.getAmplienceEmptyMessages({
          pathParams: { pageId: sitePage('message') },
          params: CMSUtils.getAmplienceParameters(language),
        });
      },
      (page) => [A.saveEmptyMessages(page)],
      logs('Failed to fetch Empty Messages'),
    ),
  ),
  every(
    A.getTraceId,
    request(
      () => HybrisAuthenticationService.fetchTraceId(),
      () => [],
      logs('Failed to fetch Trace ID'),
    ),
  ),
  every(A.fetchRecommendations, fetchRecommendations),
  ...reviewWorkflow,
);
