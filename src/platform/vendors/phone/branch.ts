import { firstLink } from '../../device/firstLink';
import { outsideLinks } from '../../device/outsideLinks';
import { platformOS } from '../../device/platformOS';
import type { Attribution, Values } from '../VendorSdks';

const library = () => require('react-native-branch') as typeof import('react-native-branch');

/** With its marks, two deliveries of one link would look like two links. */
function withoutMarks(params: Values | null | undefined): Values {
  const { '+rn_cached_initial_event': _isCached, '+is_first_session': _isFirst, ...own } = params ?? {};
  return own;
}

/** The newest tap that waits for the service. Undefined at a start: what started the app came too early to be heard. */
let tapped: string | null | undefined;

/** Where that tap leads, once. Later reports of the same link are about no tap. */
async function takeTapped(uri: string | undefined): Promise<string | null> {
  const address = tapped;
  tapped = null;
  if (address !== undefined) return address;
  // Android may open a new window for a link while the script goes on: only the phone knows it then.
  return uri ?? (await outsideLinks.first().catch(() => null)) ?? null;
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
    tapped = undefined;
    return library().default.subscribe({
      onOpenStart({ uri, cachedInitialEvent }) {
        // Android tells of a return by the icon, too, without an address.
        if (uri && !cachedInitialEvent) tapped = uri;
      },
      async onOpenComplete({ error, params, uri }) {
        const answer = withoutMarks(params);
        const isPlain = !!answer['+non_branch_link'];
        // Android warns beside a tap, and after each question of the phone: the answer is still to come.
        const isWarning = !!error?.startsWith('Warning.');
        // An answer without a link may be an earlier tap's, unless it names the newest. A campaign's tells its own link.
        const isNewest = tapped === (answer['+clicked_branch_link'] ? answer['~referring_link'] : uri);
        const isOver = !isWarning && (!!error || isPlain || tapped === undefined || isNewest);
        const address = isOver ? takeTapped(uri) : undefined;
        const next = await kept;
        kept = Promise.resolve(undefined);
        if (next === undefined) {
          const delivery = { error, params: answer, tapped: await address };
          // Android tells of a plain link anew whenever the app comes back, an iPhone until it is answered.
          if (!isPlain || delivery.tapped) listener(delivery);
        } else {
          tapped ??= null; // what started the app is old by now
          if (next) listener({ params: { '+non_branch_link': next } });
        }
      },
    });
  },
  /** Never a plain link: that opens by its own answer. */
  async latestReferringParams() {
    const { '+non_branch_link': _, ...own } = withoutMarks(
      await library().default.getLatestReferringParams(),
    );
    return own;
  },
  open(url) {
    library().default.openURL(url, { newActivity: true });
    tapped = url; // an iPhone does not tell of it
  },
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
