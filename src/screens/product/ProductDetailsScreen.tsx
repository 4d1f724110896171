import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { LiveChatButton } from '#/components/contact/LiveChatButton';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import type { ProductParams } from '#/links/ProductParams';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useOpeningExperiments } from './loading/useOpeningExperiments';
import { useProductLoading } from './loading/useProductLoading';
import { ProductContent } from './ProductContent';
import { ProductToolbar } from './ProductToolbar';
import { useScreenTracking } from './tracking/useScreenTracking';

/** A link can give a page that is open another code: then all begins anew. */
export const ProductDetailsScreen = (props: ScreenProps<ProductParams>) => (
  <Frame key={props.route.params.code} {...props} />
);

function Frame({ navigation, route: { params } }: ScreenProps<ProductParams>) {
  const loading = useProductLoading(params);
  const experiments = useOpeningExperiments();
  useScreenTracking();

  const leave = () => {
    params.onGoBack?.();
    navigation.goBack();
    if (params.routeName) navigation.navigate(params.routeName);
  };

  return (
    // From here down, the store's product is always this page's own.
    <Provider store={loading.store}>
      <HardwareBackHandler navigation={navigation} onBack={leave} />
      <StatusBarView />
      <ProductToolbar onBack={leave} />
      <View style={styles.content}>
        <ContentStateView
          error={loading.error}
          onErrorPress={loading.retry}
          renderComponent={
            <ProductContent
              params={params}
              experiments={experiments}
              reloadOnReturn={loading.reloadOnReturn}
              beginAnewOnReturn={loading.beginAnewOnReturn}
              quantity={loading.quantity}
              setQuantity={loading.setQuantity}
            />
          }
        />
        <SpinnerOverlay visible={loading.isBusy} />
      </View>
      <LiveChatButton containerStyle={styles.chat} />
    </Provider>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: theme.colors.white },
  // Above the footer.
  chat: { bottom: PlatformUtils.isIOS() ? 86 : 52 },
});
