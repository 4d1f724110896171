import { useEffect } from 'react';
import { ConfigHelper } from '#/config/ConfigHelper';
import { GAActions } from '#/events/GAActions';
import { productEvents, type Report } from './productEvents';
import { useTrack } from './useTrack';

/** One list for all product pages; any page that closes empties it. */
export const trackedImpressionLabels = new Set<string>();

/** What is to be reported of a label on the simplified page: its event the first time, then nothing. */
export function once(label: string, action: string): Report {
  if (!ConfigHelper.isSimplifiedPDPEnabled() || trackedImpressionLabels.has(label)) return [];
  trackedImpressionLabels.add(label);
  return productEvents.sectionSeen(label, action);
}

/** Reports that a section was drawn; `false` for one that is not. */
export function useImpression(label: string | false, action: string = GAActions.pdpImpressions): void {
  const track = useTrack();
  // After every drawing: an experiment may switch the layout while the page shows.
  useEffect(() => {
    if (label) track(once(label, action));
  });
}
