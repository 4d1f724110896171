import { useEffect, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Text } from '../Text';
import type { WheelProps } from './WheelProps';

const rowHeight = 44;
/** Browsers do not tell when a scroller has come to rest. */
const restAfter = 120;

/** Browsers have no wheel: a list that snaps stands in, for the mouse, the finger and the arrow keys. */
export function Wheel({ entries, selected, height, itemStyle, onTurn }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const found = entries.findIndex(({ value }) => `${value}` === selected);
  const current = Math.max(found, 0);

  const start = useRef(current);
  useEffect(() => {
    scroller.current?.scrollTo({ y: start.current * rowHeight, animated: false });
    return () => clearTimeout(rest.current);
  }, []);

  const choose = (index: number) => {
    const entry = entries[index];
    if (entry && index !== found) onTurn(`${entry.value}`);
  };
  const turnTo = (index: number) => {
    if (!entries[index]) return;
    choose(index);
    scroller.current?.scrollTo({ y: index * rowHeight });
  };
  const turnByKey = (event: { key: string; preventDefault: () => void }) => {
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key];
    if (!step) return;
    event.preventDefault();
    turnTo(current + step);
  };

  const margin = (height - rowHeight) / 2;
  return (
    <View
      style={{ height }}
      {...({ role: 'listbox', tabIndex: 0, onKeyDown: turnByKey } as object)}
      {...AutomationUtils.testProps('dpnValues')}
    >
      <View style={[styles.band, { top: margin }]} />
      <ScrollView
        ref={scroller}
        style={styles.scroller}
        contentContainerStyle={{ paddingVertical: margin }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // A closed wheel still tells where it came to rest: at its top.
          if (!scroller.current) return;
          const index = Math.round(nativeEvent.contentOffset.y / rowHeight);
          clearTimeout(rest.current);
          rest.current = setTimeout(() => choose(index), restAfter);
        }}
      >
        {entries.map(({ value, label }, index) => (
          <Pressable
            key={`${value}`}
            role="option"
            aria-selected={index === current}
            focusable={false}
            style={styles.row}
            onPress={() => turnTo(index)}
            {...AutomationUtils.testProps(`lbl+${value}`)}
          >
            <Text type="large" numberOfLines={1} style={[index !== current && styles.other, itemStyle]}>
              {label}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  scroller: { scrollSnapType: 'y mandatory' } as ViewStyle,
  band: {
    position: 'absolute',
    start: 12,
    end: 12,
    height: rowHeight,
    borderRadius: 8,
    backgroundColor: theme.colors.black8,
  },
  row: {
    height: rowHeight,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    scrollSnapAlign: 'center',
  } as ViewStyle,
  other: { color: theme.colors.mediumGray },
});
