import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HybrisClient } from '#/api/HybrisClient';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { AuthorizationResult } from '#/features/cart/models/CartValidation';
import { GatewayResults } from '#/features/payment/gateway/GatewayResults';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { GatewayPage } from '#/platform/views/GatewayPage';
import type { OrderConfirmationParams } from '../confirmation/OrderConfirmationParams';

export interface PaymentGatewayParams extends Pick<OrderConfirmationParams, 'isFromBasket' | 'fromGiftCard'> {
  readonly data: AuthorizationResult;
  /** Its pages have spinners of their own. */
  readonly isPayPal: boolean;
  /** Told the backend's code for a payment that failed, or that its word has not come. */
  readonly onCallBack: (code: string, circumstances?: { readonly isUncertain: boolean }) => void;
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
  const { data, isFromBasket = false, fromGiftCard = false, isPayPal, onCallBack } = route.params;
  const [isLoading, setLoading] = useState(true);
  const [isHidden, setHidden] = useState(false);
  const [source] = useState(() =>
    !data?.encodedHtml && data?.isRedirectURL ? { uri: data.redirectURL } : { html: data?.encodedHtml ?? '' },
  );

  function finish(markup: string): void {
    const result = GatewayResults.paymentResultOf(GatewayResults.read(markup));
    if (result?.isPaid) {
      const params = { isFromBasket, fromGiftCard } satisfies OrderConfirmationParams;
      navigation.navigate(routeInStack(navigation.stackId, RouteNames.orderConfirmation), params);
    } else if (result) {
      onCallBack?.(result.code);
      navigation.goBack();
    }
  }

  // The bank may have said yes on a page that never reached the phone.
  const isInDoubt = () => isHidden || !StoreProviderService.isNetworkConnected();
  function leave(): void {
    if (isInDoubt()) onCallBack?.('', { isUncertain: true });
    navigation.goBack();
  }

  return (
    <Page header={<BackToolbar onBack={leave} />}>
      <HardwareBackHandler navigation={navigation} onBack={leave} />
      <GatewayPage
        source={source}
        style={isHidden ? styles.hidden : styles.fill}
        isResult={isResult}
        onResultComing={() => setHidden(true)}
        onResult={finish}
        onLoadStart={() => !isPayPal && setLoading(true)}
        onError={() => isInDoubt() && leave()}
        onLoadEnd={() => setLoading(false)}
      />
      <SpinnerOverlay visible={isLoading} />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { height: 0, overflow: 'hidden' },
});
