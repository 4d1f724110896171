import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { ChoiceArea } from '../atoms/ChoiceArea';
import { Text } from '../atoms/Text';

const { colors } = theme;

export interface TabItem {
  readonly id: number;
  /** In the shopper's language. */
  readonly title: string;
}

interface Props<Item extends TabItem> {
  items?: readonly Item[];
  /** The tab that is chosen at first; later changes mean nothing. */
  selectedTab?: number;
  onItemPress?: (item: Item) => void;
  textItemStyle?: StyleProp<TextStyle>;
}

/** Text tabs above a rail, the chosen one underlined. */
export function TabMenuRails<Item extends TabItem>({
  items = [],
  selectedTab = 1,
  onItemPress,
  textItemStyle,
}: Props<Item>) {
  const [selectedId, setSelectedId] = useState(selectedTab);
  if (items.length === 0) return null;
  return (
    <View style={styles.row} role="tablist" {...AutomationUtils.testProps('viwMenu')} accessible={false}>
      {items.map((item) => {
        const isSelected = item.id === selectedId;
        return (
          <ChoiceArea
            key={item.id}
            activeOpacity={0.8}
            style={styles.tab}
            kind="tab"
            isChosen={isSelected}
            onPress={() => {
              setSelectedId(item.id);
              onItemPress?.(item);
            }}
            {...AutomationUtils.testProps('toMenuItemRails')}
          >
            <Text
              type={theme.viewport.isTight ? 'small' : 'large'}
              textType="bold"
              numberOfLines={1}
              maxFontSizeMultiplier={theme.viewport.barLetterScale}
              style={[styles.text, { color: isSelected ? colors.jaguar : colors.gray }, textItemStyle]}
            >
              {StringUtils.toTitleCase(item.title)}
            </Text>
            {isSelected && <View style={styles.bar} />}
          </ChoiceArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    columnGap: theme.viewport.isTight ? 16 : 24,
    marginTop: 16,
    marginHorizontal: theme.layout.screenPadding,
  },
  tab: { flexShrink: 1, minHeight: 44 },
  text: { textAlign: 'center' },
  bar: { height: 3, backgroundColor: colors.jaguar },
});
