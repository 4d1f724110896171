import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { HybrisClient } from '#/api/HybrisClient';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { AuthorizationResult } from '#/features/cart/models/CartValidation';
import { OrderSelector } from '#/features/order/OrderSelector';
import { orderNote } from '#/features/order/orderNote';
import { GatewayResults } from '#/features/payment/gateway/GatewayResults';
import { wayOutOf } from '#/features/payment/gateway/wayOutOf';
import { RecommendationActions } from '#/features/recommendations/RecommendationActions';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { isAppActive, watchAppState } from '#/platform/device/appState';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { GatewayPage } from '#/platform/views/GatewayPage';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import type { OrderConfirmationParams } from '../confirmation/OrderConfirmationParams';
import { openConfirmation } from '../confirmation/openConfirmation';
import { unseenPage } from './unseenPage';

export interface PaymentGatewayParams extends OrderConfirmationParams {
  readonly data: AuthorizationResult;
  /** Its pages have spinners of their own. */
  readonly isPayPal: boolean;
  /** Its pages may photograph an identity card. */
  readonly hasCamera: boolean;
  /** Told the backend's code for a payment that failed. */
  readonly onCallBack: (code: string) => void;
  /** Called when the screen has closed without the backend's answer; `mayBePaid` when that may still come. */
  readonly onLeave: (mayBePaid: boolean) => void;
}

const isResult = (url: string) =>
  GatewayResults.isPaymentResult(url, [
    HybrisClient.instance.getBaseUrl(),
    ConfigHelper.getBaseUrl,
    ConfigHelper.baseUrlSecure,
    ConfigHelper.getHtmlDomainName(),
  ]);

/** The pages of a bank or a payment service, from the order to the backend's word on its payment. */
export function PaymentGatewayScreen({ navigation, route }: ScreenProps<PaymentGatewayParams>) {
  const { data, isPayPal, hasCamera, onCallBack, onLeave, ...order } = route.params;
  const store = useStore<Parameters<typeof OrderSelector.orderData>[0]>();
  const [isLoading, setLoading] = useState(true);
  const [isFirst, setFirst] = useState(true);
  const [isHidden, setHidden] = useState(false);
  const [isGone, setGone] = useState(false);
  const [source] = useState(() =>
    !data?.encodedHtml && data?.isRedirectURL ? { uri: data.redirectURL } : { html: data?.encodedHtml ?? '' },
  );

  const isAnswered = useRef(false);
  // Android tells of the result's page and of its failure at once, before the next draw.
  const isComing = useRef(false);
  /** What was paid in another app may reach the backend late. */
  const wasElsewhere = useRef(false);
  const closed = useEffectEvent(() => {
    orderNote.remove();
    if (!isAnswered.current) onLeave?.(isComing.current || wasElsewhere.current);
  });
  useEffect(() => () => void closed(), []);

  // An iPhone opens the bank's app by an https link, too. Of such a load it tells the start, and no end.
  const turned = useEffectEvent((state: string) => {
    if (state !== 'background' || !isLoading || isComing.current) return;
    wasElsewhere.current = true;
    setLoading(false);
  });
  useEffect(() => (PlatformUtils.isIOS() ? watchAppState((state) => turned(state)) : undefined), []);

  // The phone ends the page while the shopper is in another app, where they may yet say yes: what became of the order
  // shows when they are back.
  useEffect(() => {
    if (!isGone) return undefined;
    if (isAppActive()) navigation.goBack();
    return watchAppState((state) => state === 'active' && navigation.goBack());
  }, [isGone, navigation]);

  async function openLink(link: string): Promise<string | undefined> {
    if (isComing.current) return undefined;
    // A page that has led on to the link began to load, and does not end.
    setLoading(false);
    if (!isAppActive()) return undefined;
    const { app, page } = wayOutOf(link);
    if (app && (await outsideLinks.open(app))) {
      wasElsewhere.current = true;
      return undefined;
    }
    return isComing.current ? undefined : page;
  }

  function hide(): void {
    isComing.current = true;
    setHidden(true);
  }

  function finish(markup: string): void {
    const result = GatewayResults.paymentResultOf(GatewayResults.read(markup));
    isAnswered.current = !!result;
    if (result?.isPaid) {
      // Until it is asked for anew, the confirmation's rail is that of the order before.
      const bought = OrderSelector.orderData(store.getState())?.order;
      if (bought) store.dispatch(RecommendationActions.getYouMayAlsoLikeProductsForThankYou(bought));
      openConfirmation(navigation, order);
    } else {
      if (result) onCallBack?.(result.code);
      navigation.goBack();
    }
  }

  // What Android's hardware draws must have a size.
  const hidden = hasCamera ? unseenPage : styles.hidden;

  // The bank may have said yes on a page that never reached the phone.
  const isLost = () => isComing.current || !StoreProviderService.isNetworkConnected();

  return (
    <Page header={<BackToolbar />}>
      <GatewayPage
        source={source}
        hasCamera={hasCamera}
        style={isHidden ? hidden : styles.fill}
        isResult={isResult}
        onResultComing={hide}
        onResult={finish}
        onLoadStart={() => setLoading(true)}
        onError={() => isLost() && navigation.goBack()}
        onLoadEnd={() => {
          setLoading(false);
          setFirst(false);
        }}
        onGone={() => setGone(true)}
        openLink={openLink}
        renderError={() => (
          <View style={styles.error}>
            <ErrorRetryView
              text={I18nService.t('checkOut:paymentPageFailed')}
              retryText={I18nService.t('checkOut:backToPayment')}
              onPress={navigation.goBack}
            />
          </View>
        )}
      />
      <SpinnerOverlay visible={isLoading && (isFirst || !isPayPal)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  error: { ...StyleSheet.absoluteFill, backgroundColor: theme.colors.white },
  hidden: { height: 0, overflow: 'hidden' },
});
