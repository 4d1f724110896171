import { endpoint, filledModelOf, modelOf, record } from '#/api/endpoint';
import { HybrisClient } from '#/api/HybrisClient';
import { UserRepository } from '#/api/UserRepository';
import { ConfigHelper } from '#/config/ConfigHelper';
import { HybrisApiNames } from '#/http/HybrisApiNames';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { withoutNulls } from '#/utils/withoutNulls';
import type { AmpliencePageType } from './AmpliencePageType';
import { CMSUtils } from './CMSUtils';
import { longestRead } from './contentRequest';
import type { HeadlessDepartmentList, HeadlessPage } from './HeadlessContent';
import { CMSPage } from './models/CMSPage';
import { Department } from './models/Department';
import { EmptyMessagingPage } from './models/EmptyMessagingPage';
import { NavigationModel } from './models/NavigationModel';
import { ProductsToReview } from './models/ProductsToReview';

interface HeadlessRequest {
  readonly pathParams: { readonly pageId: string };
  readonly params: ReturnType<typeof CMSUtils.getAmplienceParameters>;
}
interface HeadlessPageRequest extends HeadlessRequest {
  /** The department's, category's or brand's code. */
  readonly departmentId: string;
  readonly pageType: AmpliencePageType;
}

const names = HybrisApiNames.home;
const cache = '/cache/v3/{siteId}/{language}';
const customer = '/v3/{siteId}/{language}/users/{userId}';

const page = modelOf(CMSPage);
/** An editor may leave a page without slots, but it has a name then. */
const homePage = filledModelOf(CMSPage, ({ pageId, pageName, slots }) => pageId || pageName || slots.length);
const products = modelOf(ProductsToReview);

/** The page is stored as a record, but read first: what no reader can read ends here, not while it is drawn. */
const offers = (answer: unknown) => ObjectMapper.serialize(page(answer));

/** The content service lies outside the commerce backend but shares its client. */
const headless = async <T>({
  pathParams: { pageId },
  params: { depth, format, locale },
}: HeadlessRequest): Promise<T> =>
  withoutNulls(
    await HybrisClient.instance.get<T>(
      `${ConfigHelper.getAmplienceURL()}/content/key/${encodeURIComponent(pageId)}`,
      { depth, format, locale },
      { apiName: '', timeout: longestRead },
    ),
  );

/** Reads what the shop's editors fill: pages, menu, offers, messages; and the products to rate. */
export const HomeRepository = {
  getCmsPage: endpoint('GET', `${cache}/cmsPage/getCmsPage`, names.getCmsPage, homePage),
  getDepartmentCMS: endpoint('GET', `${cache}/cmsPage/getCmsPage`, names.departmentCMS, homePage),
  getDepartmentListOnBoarding: endpoint(
    'GET',
    `${cache}/cmsPage/getCmsPage`,
    names.getDepartmentListOnBoarding,
    page,
  ),
  getDepartmentList: endpoint(
    'GET',
    `${cache}/cmsPage/getCmsPage`,
    names.getDepartmentList,
    modelOf(Department),
  ),
  getOffersPage: endpoint('GET', `${cache}/cmsPage/getCmsPage`, names.getOffersPage, offers),
  getConceptSpecificCmsPage: endpoint('GET', `${cache}/cmsPage`, names.getConceptSpecificCmsPage, page),
  getInHouseLandingCmsPage: endpoint('GET', `${cache}/cmsPage`, names.getInHouseLandingCmsPage, page),
  getDepartmentPage: endpoint(
    'GET',
    `${cache}/cmsPage/department/{departmentId}`,
    names.getDepartmentPage,
    page,
  ),
  getNavigationNodes: endpoint(
    'GET',
    `${cache}/getNavigationNodes`,
    names.getNavigationNodes,
    modelOf(NavigationModel),
  ),
  getTraceId: UserRepository.getTraceId,

  /** Nothing when the shopper has not ordered yet. */
  getProductsForReviews: endpoint(
    'GET',
    `${customer}/previous/order`,
    names.getProductsForReviews,
    (answer) => (record(answer).productToReview ? products(answer) : undefined),
  ),
  saveProductReviews: endpoint(
    'POST json',
    `${customer}/postProductReviews`,
    names.saveProductReviews,
    record,
  ),

  async getAmplienceData(request: HeadlessPageRequest): Promise<CMSPage> {
    const { departmentId, pageType } = request;
    const answer = await headless<HeadlessPage>(request);
    return ObjectMapper.deserialize(
      CMSPage,
      await CMSUtils.convertAmplienceToCMSData(answer, departmentId, pageType),
    );
  },
  async getAmplienceDepartmentList(request: HeadlessPageRequest): Promise<Department> {
    const answer = await headless<HeadlessDepartmentList>(request);
    return ObjectMapper.deserialize(
      Department,
      CMSUtils.convertAmplienceToDepartmentList(answer, request.departmentId),
    );
  },
  getAmplienceEmptyMessages: async (request: HeadlessRequest): Promise<EmptyMessagingPage> =>
    modelOf(EmptyMessagingPage)(await headless(request)),
};
