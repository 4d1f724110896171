import type { Product } from '../catalogue/Product';
import type { Viewer } from '../catalogue/productAnswer';
import { type ExperimentBook, experimentNames, type Setting } from './ExperimentBook';
import { type ExperimentName, experiments } from './experiments';
import { experienceItem } from './feeds';
import { knownProducts, type Occasion, type RailKind, recommend } from './recommend';

/** What a request says about the page that asks. */
export interface Visit extends Occasion {
  readonly page: string;
  /** The kinds of rail that it has room for. */
  readonly rails: readonly string[];
  /** The codes of what this phone has looked at, the latest first. */
  readonly viewed: readonly string[];
}

const railSize = 12;
const namedPages = experimentNames.flatMap((name) => experiments[name].pages).concat('SplashPage');

function isFor(name: ExperimentName, page: string): boolean {
  const { pages } = experiments[name];
  return pages.length > 0 ? pages.includes(page) : !namedPages.includes(page);
}

/** The same numbers for a product at every visit. */
function socialProof(code: string) {
  const seed = Number(code) || 0;
  const proofType = ['view', 'cart', 'purchase'][seed % 3];
  return { count: (proofType === 'view' ? 40 : 6) + (seed % 23), proofType, lookbackMinutes: 24 * 60 };
}

/** Home's rail stands under "Most Popular" in Orvella's shops, and under "Recently Viewed" in the others. */
function railProducts(kind: RailKind, visit: Visit, { storefront }: Viewer): Product[] {
  return visit.page === 'HomePage' && storefront.concept !== 'orvella'
    ? knownProducts(storefront, visit.viewed)
    : recommend(storefront, kind, visit);
}

function contentOf(name: ExperimentName, setting: Setting, visit: Visit, viewer: Viewer): object | undefined {
  const actionType = 'monetate:action:OmnichannelJson';
  switch (name) {
    case 'you_may_also_like':
    case 'customers_also_viewed':
    case 'view_similar_products': {
      if (!visit.rails.includes(name)) return undefined;
      const products = setting.group === 'hidden' ? [] : railProducts(name, visit, viewer);
      return {
        actionType: 'monetate:action:OmnichannelRecommendation',
        component: name,
        items: products.slice(0, railSize).map((product) => experienceItem(product, viewer)),
      };
    }
    case 'socialProof':
      if (visit.codes.length === 0 || setting.group !== 'variant') return undefined;
      return {
        actionType: 'monetate:action:SocialProofData',
        data: { ...socialProof(visit.codes[0]), ...setting.settings },
      };
    case 'showNewFilter':
      return { actionType, json: { showNewFilter: setting.group === 'hidden' ? '0' : '1' } };
    default: {
      const { settings, threshold } = experiments[name];
      const appAction = {
        action: 'update',
        page_type: visit.page,
        slot_node_id: name,
        visible: setting.group === 'variant',
        isActive: setting.group === 'variant',
        threshold: setting.threshold ?? threshold,
        metadata: settings || setting.settings ? [{ ...settings?.(viewer), ...setting.settings }] : [],
      };
      return { actionType, json: { app_actions: [appAction] } };
    }
  }
}

/** One action for each experiment that runs on the page. */
export const decide = (book: ExperimentBook, visit: Visit, viewer: Viewer): object[] =>
  experimentNames.flatMap((name, index) => {
    const setting = book.settingOf(name);
    const content =
      setting.group !== 'off' && isFor(name, visit.page) && contentOf(name, setting, visit, viewer);
    if (!content) return [];
    const isControl = setting.group === 'control';
    const variant_label = isControl ? 'Control' : 'Variant';
    return {
      actionId: 5000 + index,
      isControl,
      impressionReporting: [{ experience_id: 900 + index, experience_label: name, variant_label, tags: [] }],
      ...content,
    };
  });
