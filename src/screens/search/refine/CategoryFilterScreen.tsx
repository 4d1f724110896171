import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BrandLink } from '#/components/atoms/BrandLink';
import { Divider } from '#/components/atoms/Divider';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { Text } from '#/components/atoms/Text';
import { ListItem } from '#/components/molecules/ListItem';
import { ContentStateView } from '#/components/organisms/ContentStateView';
import type { FacetSelection } from '#/features/search/FacetSelection';
import { ListingStack } from '#/features/search/ListingStack';
import { SearchSelector } from '#/features/search/SearchSelector';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { StackNames } from '#/navigation/StackNames';
import { theme } from '#/theme/theme';
import { listingEvents } from '../listing/listingEvents';
import { stackFacets } from '../listing/stackFacets';
import { useStack } from '../listing/useStack';
import type { CategoryFilterParams } from './RefineParams';

/** A listing's sub-categories as a list. A pick leaves that listing as it is. */
export function CategoryFilterScreen({ navigation, route: { params } }: ScreenProps<CategoryFilterParams>) {
  const { t } = I18nService;
  const { stackName: stack = StackNames.search, currentCategory = t('discovery:top') } = params;
  const dispatch = useDispatch();
  const facet = useStack(stack, stackFacets.category);
  const error = useStack(stack, SearchSelector.hasRefineError);

  function pick(category: FacetSelection): void {
    const derived = ListingStack.pickCategory(dispatch, stack, category);
    dispatch(listingEvents.categoryPicked(category.value));
    navigation.goBack();
    params.onCategorySelectedCallback?.(derived, category);
  }

  return (
    <View style={styles.screen}>
      <StatusBarView />
      <View style={styles.bar}>
        <View style={styles.side}>
          <BrandLink
            title={t('common:close')}
            onPress={navigation.goBack}
            testIdButton="btnClose"
            testIdTitle="txtClose"
          />
        </View>
        <View style={styles.titles}>
          <Text type="large" role="heading" numberOfLines={1}>
            {currentCategory}
          </Text>
          <Text style={styles.subtitle}>{t('discovery:categoriesSmall')}</Text>
        </View>
        <View style={styles.side} />
      </View>
      <Divider />
      <ContentStateView
        error={error}
        onErrorPress={navigation.goBack}
        renderComponent={
          <ScrollView showsVerticalScrollIndicator={false}>
            {facet?.options.map(({ key, title }, index) => (
              <ListItem
                key={key}
                title={{ text: title }}
                onPress={() => pick({ key: facet.key, value: key })}
                testPropString={`count${index}`}
              />
            ))}
          </ScrollView>
        }
      />
    </View>
  );
}

const { white, gray } = theme.colors;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 60 },
  side: { flex: 1, alignItems: 'flex-start' },
  titles: { flex: 2, alignItems: 'center' },
  subtitle: { color: gray },
});
