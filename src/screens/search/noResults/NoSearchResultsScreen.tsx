import { StyleSheet, View } from 'react-native';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { NoResultsContent } from './NoResultsContent';

/** A search found nothing. */
export function NoSearchResultsScreen({ navigation, route }: ScreenProps<{ searchString: string }>) {
  const { searchString = '' } = route.params;
  return (
    <View style={styles.screen}>
      <StatusBarView />
      <NavToolbar displayBackArrow logo containerStyle={styles.bar} onBackPress={navigation.goBack} />
      <NoResultsContent key={searchString} searchItem={searchString} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white },
  bar: { backgroundColor: theme.colors.white },
});
