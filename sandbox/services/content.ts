import type { FastifyRequest } from 'fastify';
import { findPage } from '../cms/findPage';
import { navigationTree } from '../cms/navigationTree';
import { findDepartment } from '../data/departments';
import { invalid, notFound } from '../refusal';
import type { Service } from '../service';
import { viewerOf } from '../viewerOf';

/** The shop's own content pages. */
export const commerce: Service = (app) => {
  const path = '/cache/v3/:site/:language';

  const page = async (request: FastifyRequest) => {
    const { pageId = '' } = request.call.input;
    const { site } = request.call.storefront;
    if (!pageId.startsWith(`${site}-`)) throw invalid('pageId', `There is no page "${pageId}" on ${site}`);
    return findPage(pageId.slice(site.length + 1), viewerOf(request));
  };
  app.get(`${path}/cmsPage/getCmsPage`, page);
  app.get(`${path}/cmsPage`, page);

  app.get<{ Params: { department: string } }>(`${path}/cmsPage/department/:department`, async (request) =>
    findPage(`${request.params.department}departmentpage-v2`, viewerOf(request)),
  );

  app.get(`${path}/getNavigationNodes`, async (request) => {
    const { concept, country } = request.call.storefront;
    const department = findDepartment('cross', concept, country);
    if (!department) throw notFound('There is no menu');
    return navigationTree({ ...viewerOf(request), department });
  });
};
