import { memo, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { chevron } from '#/components/atoms/chevron';
import { Text } from '#/components/atoms/Text';
import { ListItem } from '#/components/molecules/ListItem';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { ListFrame } from './ListFrame';
import { PressRow } from './PressRow';
import { SectionGap } from './SectionGap';
import { searchGlyph } from './searchGlyph';

interface Props {
  recentSearches: readonly string[];
  departments?: readonly NavigationNode[];
  showDepartments?: boolean;
  onRecentSearchClicked: (text: string) => void;
  clearRecentSearches: () => void;
  onDepartmentPress: (node: NavigationNode) => void;
}

/** What an empty search field offers: the recent searches, then the departments. */
export const DefaultSearchList = memo(function DefaultSearchList(props: Props) {
  const { recentSearches, departments = [], showDepartments } = props;
  const { t } = useTranslation('discovery');
  const list = useRef<ScrollView>(null);
  const listsBrands = ConfigHelper.isConceptDastrel();

  return (
    <ListFrame ref={list} containerId="viwDefaultSearchList" listId="slDefaultSearchList">
      {recentSearches.map((text) => (
        <PressRow
          key={text}
          testPropString="RecentSearch"
          leftContainer={searchGlyph()}
          title={{ text }}
          containerStyle={styles.row}
          onPress={() => props.onRecentSearchClicked(text)}
        />
      ))}
      {recentSearches.length > 0 && (
        <>
          <PressRow
            testPropString="ClearHistory"
            leftContainer={{ type: 'icon', iconName: 'clear', iconSize: 16 }}
            title={{ text: t('clearHistory'), fontSizeType: 'small', style: styles.quiet }}
            onPress={props.clearRecentSearches}
          />
          <SectionGap />
        </>
      )}
      {showDepartments && !ConfigHelper.isSearchCategoryHidden() && (
        <>
          <ListItem
            testPropString="DepartmentHeader"
            title={{
              renderCustomTitle: (
                <Text type="small" textType="bold" accessibilityRole="header">
                  {t(listsBrands ? 'shopByBrand' : 'shopByCategories')}
                </Text>
              ),
            }}
          />
          {departments.map((node) => (
            <PressRow
              key={node.sectionId + node.nodeId}
              testPropString="Department"
              leftContainer={
                listsBrands
                  ? undefined
                  : { type: 'image', source: node.image, imagePrefix: 'DepartmentThumbnail' }
              }
              title={{ text: node.title }}
              rightContainer={
                PlatformUtils.isIOS() ? { type: 'icon', iconName: chevron.onward(), iconSize: 16 } : undefined
              }
              containerStyle={styles.row}
              onPress={() => {
                props.onDepartmentPress(node);
                setTimeout(() => list.current?.scrollTo({ y: 0 }));
              }}
            />
          ))}
        </>
      )}
    </ListFrame>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 56 },
  quiet: { color: theme.colors.gray },
});
