import { firstLink } from '../../device/firstLink';
import { platformOS } from '../../device/platformOS';
import type { Attribution, Values } from '../VendorSdks';

const library = () => require('react-native-branch') as typeof import('react-native-branch');

/** With its marks, two deliveries of one link would look like two links. */
function withoutMarks(params: Values | null | undefined): Values {
  const { '+rn_cached_initial_event': _isCached, '+is_first_session': _isFirst, ...own } = params ?? {};
  return own;
}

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
    let last: unknown;
    let isTapped = false;
    return library().default.subscribe({
      onOpenStart() {
        isTapped = true;
      },
      async onOpenComplete({ error, params }) {
        if (!error) {
          const link = params?.['+non_branch_link'];
          // Android's service tells of the last link anew whenever the app comes back.
          const isOld = !!link && link === last && !isTapped;
          last = link;
          isTapped = false;
          if (isOld) return;
        }
        const next = await kept;
        kept = Promise.resolve(undefined);
        if (next === undefined) listener({ error, params: withoutMarks(params) });
        else if (next) listener({ params: { '+non_branch_link': next } });
      },
    });
  },
  latestReferringParams: async () => withoutMarks(await library().default.getLatestReferringParams()),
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
