import { StyleSheet, View } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { FavouritesList } from './FavouritesList';

/** A tab's first screen, and a page of the account. */
export const FavouritesScreen = ({ navigation }: ScreenProps) => (
  <View style={styles.page}>
    <StatusBarView />
    <NavToolbar
      title={I18nService.t('screenTitle:favourites')}
      displayBackArrow={navigation.stackId !== RouteNames.favouritesStack}
      onBackPress={navigation.goBack}
    />
    <FavouritesList />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.screenBackgroundColor },
});
