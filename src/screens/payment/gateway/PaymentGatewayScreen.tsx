import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { HybrisClient } from '#/api/HybrisClient';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { ConfigHelper } from '#/config/ConfigHelper';
import { StoreProviderService } from '#/events/StoreProviderService';
import type { AuthorizationResult } from '#/features/cart/models/CartValidation';
import { GatewayResults } from '#/features/payment/gateway/GatewayResults';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { GatewayPage } from '#/platform/views/GatewayPage';
import type { OrderConfirmationParams } from '../confirmation/OrderConfirmationParams';
import { openConfirmation } from '../confirmation/openConfirmation';

export interface PaymentGatewayParams extends OrderConfirmationParams {
  readonly data: AuthorizationResult;
  /** Its pages have spinners of their own. */
  readonly isPayPal: boolean;
  /** Told the backend's code for a payment that failed. */
  readonly onCallBack: (code: string) => void;
  /** Called when the screen has closed without the backend's answer; `wasComing` when that was on its way. */
  readonly onLeave: (wasComing: boolean) => void;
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
  const { data, isPayPal, onCallBack, onLeave, ...order } = route.params;
  const [isLoading, setLoading] = useState(true);
  const [isHidden, setHidden] = useState(false);
  const [source] = useState(() =>
    !data?.encodedHtml && data?.isRedirectURL ? { uri: data.redirectURL } : { html: data?.encodedHtml ?? '' },
  );

  const isAnswered = useRef(false);
  const closed = useEffectEvent(() => !isAnswered.current && onLeave?.(isHidden));
  useEffect(() => () => void closed(), []);

  function finish(markup: string): void {
    const result = GatewayResults.paymentResultOf(GatewayResults.read(markup));
    isAnswered.current = !!result;
    if (result?.isPaid) openConfirmation(navigation, order);
    else {
      if (result) onCallBack?.(result.code);
      navigation.goBack();
    }
  }

  // The bank may have said yes on a page that never reached the phone.
  const isLost = () => isHidden || !StoreProviderService.isNetworkConnected();

  return (
    <Page header={<BackToolbar />}>
      <GatewayPage
        source={source}
        style={isHidden ? styles.hidden : styles.fill}
        isResult={isResult}
        onResultComing={() => setHidden(true)}
        onResult={finish}
        onLoadStart={() => !isPayPal && setLoading(true)}
        onError={() => isLost() && navigation.goBack()}
        onLoadEnd={() => setLoading(false)}
        onGone={navigation.goBack}
      />
      <SpinnerOverlay visible={isLoading} />
    </Page>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { height: 0, overflow: 'hidden' },
});
