import { type ReactElement, useMemo, useRef } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { theme } from '#/theme/theme';
import { AlphabetLetterIndex } from './AlphabetLetterIndex';
import { buildAlphabetSections, type Entry, type Section } from './buildAlphabetSections';

const headerHeight = 32;

interface Props {
  data: readonly Entry[];
  /** Every row is this high: a jump to a letter measures nothing. */
  itemHeight: number;
  renderItem(entry: Entry): ReactElement;
}

/** The list counts a header and a footer for each section among its rows. */
function layoutOf(sections: readonly Section[], itemHeight: number) {
  let end = 0;
  return sections
    .flatMap(({ data }) => [headerHeight, ...data.map(() => itemHeight), 0])
    .map((length, index) => {
      end += length;
      return { length, offset: end - length, index };
    });
}

/** Entries in sections by their first letter, with a strip of letters to jump by. */
export function AlphabetSectionList({ data, itemHeight, renderItem }: Props) {
  const list = useRef<SectionList<Entry, Section>>(null);
  const sections = useMemo(() => buildAlphabetSections(data), [data]);
  const layout = useMemo(() => layoutOf(sections, itemHeight), [sections, itemHeight]);
  return (
    <View style={styles.list}>
      <SectionList
        ref={list}
        sections={sections}
        initialNumToRender={24}
        showsVerticalScrollIndicator={false}
        getItemLayout={(_, index) => layout[index] ?? { length: 0, offset: 0, index }}
        renderItem={({ item }) => renderItem(item)}
        renderSectionHeader={({ section }) => (
          <View style={styles.header}>
            <Text type="small" textType="bold" accessibilityRole="header" maxFontSizeMultiplier={1.4}>
              {section.title}
            </Text>
          </View>
        )}
      />
      <AlphabetLetterIndex
        sectionData={sections}
        onPressLetter={(sectionIndex) => list.current?.scrollToLocation({ sectionIndex, itemIndex: 0 })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  header: {
    height: headerHeight,
    justifyContent: 'center',
    paddingHorizontal: theme.layout.screenPadding,
    backgroundColor: theme.colors.whiteSmoke,
  },
});
