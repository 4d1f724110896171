import { firstLink } from '../../device/firstLink';
import { platformOS } from '../../device/platformOS';
import type { Attribution } from '../VendorSdks';

const library = () => require('react-native-branch') as typeof import('react-native-branch');

export const branch: Attribution = {
  async initialize(trackerId) {
    const service = library().default;
    service.setRequestMetadata('analytics_tracker_id', trackerId);
    // Android is asked once for the link that led to the installation; nothing here needs the answer.
    if (platformOS() === 'android') await service.getFirstReferringParams();
  },
  subscribe(listener) {
    // Asked at once: what a restart has kept counts for this start alone, however late the service answers.
    let kept = firstLink.read(async () => undefined).catch(() => undefined);
    return library().default.subscribe(async ({ error, params }) => {
      const next = await kept;
      kept = Promise.resolve(undefined);
      // With this mark, two deliveries of one link would look like two links.
      const { '+rn_cached_initial_event': _isCached, ...own } = params ?? {};
      if (next === undefined) listener({ error, params: own });
      else if (next) listener({ params: { '+non_branch_link': next } });
    });
  },
  latestReferringParams: () => library().default.getLatestReferringParams(),
  open: (url) => library().default.openURL(url, { newActivity: true }),
  setIdentity: (id) => library().default.setIdentity(id),
  logout: () => library().default.logout(),
  async logEvent(name, items, parameters) {
    const { default: service, BranchEvent } = library();
    const made: Awaited<ReturnType<typeof service.createBranchUniversalObject>>[] = [];
    try {
      for (const { canonicalIdentifier, ...item } of items)
        made.push(await service.createBranchUniversalObject(canonicalIdentifier, item));
      await new BranchEvent(name, made, parameters).logEvent();
    } finally {
      for (const item of made) item.release();
    }
  },
};
