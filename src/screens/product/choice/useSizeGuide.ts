/*
 * Tracks the press, loads the guide through the store and hands its markup to the platform's way
 * of showing it. The `html` state is filled on Android alone; on iOS the markup travels as a route
 * parameter and the state stays `undefined`. `close` empties the state again.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { loadSizeGuide } from '#/components/purchase/loadSizeGuide';
import { GAActions } from '#/events/GAActions';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import type { ProductDetail } from '#/models/ProductDetail';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { productEvents } from '../tracking/productEvents';
import { once } from '../tracking/useImpression';
import { useTrack } from '../tracking/useTrack';

/** The size guide: a screen of its own on iOS, and on Android a box over the page, which shows `html`. */
export function useSizeGuide(product: ProductDetail) {
  const store = useStore<WithSharedProduct>();
  const navigation = useAppNavigation();
  const track = useTrack();
  const [html, show] = useState<string>();

  const { run, isBusy } = useSingleRun(async () => {
    // Tracked before loading, so an opening counts even when the guide fails to come.
    track([...productEvents.sizeGuideOpened(product), ...once(GAActions.sizeGuide, GAActions.pdpClicks)]);
    const guide = await loadSizeGuide(store, product.sizeGuideCode);
    // The shopper may have left during the load; without this check an alert or a new screen would
    // come up over another page.
    if (!navigation.isFocused()) return;
    if (guide.failure) AlertHelper.error({ message: guide.failure });
    // Failure and markup are tested apart: a guide with both is reported and still shown.
    if (guide.html === undefined) return;
    if (PlatformUtils.isAndroid()) show(guide.html);
    else navigation.navigate(routeInStack(navigation.stackId, RouteNames.htmlWebView), { html: guide.html });
  });

  return { html, isBusy, open: () => void run(), close: () => show(undefined) };
}
