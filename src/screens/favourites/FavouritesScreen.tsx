import { NavToolbar } from '#/components/molecules/NavToolbar';
import { Page } from '#/components/page/Page';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';
import { theme } from '#/theme/theme';
import { FavouritesList } from './FavouritesList';

/** A tab's first screen, and a page of the account. */
export const FavouritesScreen = ({ navigation }: ScreenProps) => (
  <Page
    header={
      <NavToolbar
        title={I18nService.t('screenTitle:favourites')}
        displayBackArrow={navigation.stackId !== RouteNames.favouritesStack}
        onBackPress={navigation.goBack}
      />
    }
    color={theme.colors.screenBackgroundColor}
  >
    <FavouritesList />
  </Page>
);
