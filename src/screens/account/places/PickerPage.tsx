import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';

/** The frame of the place picker and of its search. */
export function PickerPage({ isShipping, children }: { isShipping: boolean; children: ReactNode }) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.page}>
      <StatusBarView />
      <NavToolbar
        title={I18nService.t(isShipping ? 'common:selectCityArea' : 'common:selectCountryState')}
        titleType="regular"
        displayBackArrow={PlatformUtils.isAndroid()}
        leftButtonText="Close"
        onBackPress={navigation.goBack}
      />
      <SafeAreaView edges={['bottom']} style={styles.page}>
        {children}
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.colors.white } });
