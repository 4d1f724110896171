import { StyleSheet } from 'react-native';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { Page } from '#/components/page/Page';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { theme } from '#/theme/theme';
import { NoResultsContent } from './NoResultsContent';

/** A search found nothing. */
export function NoSearchResultsScreen({ navigation, route }: ScreenProps<ParamsOf<'NoSearchResultsScreen'>>) {
  const { searchString = '' } = route.params;
  return (
    <Page
      header={
        <NavToolbar displayBackArrow logo containerStyle={styles.bar} onBackPress={navigation.goBack} />
      }
    >
      <NoResultsContent searchItem={searchString} />
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.colors.white },
});
