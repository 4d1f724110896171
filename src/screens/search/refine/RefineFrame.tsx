import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { Button } from '#/components/atoms/Button';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { SearchActions } from '#/features/search/SearchActions';
import { SearchSelector } from '#/features/search/SearchSelector';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { useStack } from '../listing/useStack';

interface Props {
  stack: string;
  bar: ReactNode;
  /** Without it there is no button. */
  onShowProducts?: () => void;
  isButtonInCapitals?: boolean;
  /** Without any, the body stays empty. */
  children?: ReactNode;
}

/** What both refine screens have around their choices: the wait for the counts, their failure, and the button. */
export function RefineFrame({ stack, bar, onShowProducts, isButtonInCapitals, children }: Props) {
  const dispatch = useDispatch();
  const total = useStack(stack, SearchSelector.getTotalHitsForRefine);
  const error = useStack(stack, SearchSelector.hasRefineError);
  const isRefining = useStack(stack, SearchSelector.isRefining);
  const title = I18nService.t('discovery:showTotalProduct', { total });
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <StatusBarView />
      {bar}
      {/* The spinner leaves the bar free: a bad line must not keep the shopper here. */}
      <View style={styles.screen}>
        <ContentStateView
          error={error}
          onErrorPress={() => dispatch(SearchActions.refineSearch(stack))}
          renderComponent={
            children && (
              <>
                <ScrollView>{children}</ScrollView>
                {onShowProducts && (
                  <Button
                    textType="bold"
                    title={isButtonInCapitals ? title.toUpperCase() : title}
                    touchableStyle={styles.button}
                    onPress={onShowProducts}
                    testIdButton="btnShowTotalProductsButton"
                    testIdTitle="ttlShowTotalProductsButton"
                  />
                )}
              </>
            )
          }
        />
        <SpinnerOverlay visible={isRefining} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  button: { margin: 16 },
});
