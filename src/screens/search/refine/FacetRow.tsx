import { StyleSheet } from 'react-native';
import { chevron } from '#/components/atoms/chevron';
import { ListItem } from '#/components/molecules/ListItem';
import type { Filter } from '#/features/search/Filter';
import type { FilterGroup } from '#/features/search/FilterGroup';
import { I18nService } from '#/i18n/I18nService';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { facetTitle } from '../listing/filters/facetTitle';

const arrow = PlatformUtils.isIOS()
  ? ({ iconName: chevron.onward(), iconSize: 16 } as const)
  : ({ iconName: I18nService.isRTL ? 'arrow-left' : 'arrow-right', iconSize: 24 } as const);

/** A facet with what is chosen of it. */
export const FacetRow = ({ facet, onPress }: { facet: Filter | FilterGroup; onPress: () => void }) => (
  <ListItem
    title={{
      text: facetTitle(facet.title),
      subTitle: facet.activeOptionsString.trim(),
      shouldTruncateSubtitle: true,
    }}
    rightContainer={{ type: 'icon', ...arrow }}
    containerStyle={styles.row}
    onPress={onPress}
    onRightContainerPress={onPress}
    testPropString="RefineElements"
  />
);

const styles = StyleSheet.create({ row: { minHeight: 60 } });
