import { useRef, useState } from 'react';
import { type GestureResponderEvent, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { displayPrice } from '#/i18n/displayPrice';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { type Knob, priceRange, type Range } from './priceRange';

interface Props {
  title: string;
  options: Readonly<Record<'min' | 'max' | 'selectedMin' | 'selectedMax', number>>;
  /** When a knob is let go. */
  updatePriceRange: (range: Range) => void;
}

const { colors } = theme;
const knobSize = PlatformUtils.isIOS() ? 28 : 20;
const touchSize = 44;
const knobs = [0, 1] as const;
const steps = [{ name: 'increment' }, { name: 'decrement' }];

/** A range of prices between two knobs, as wide as the screen. */
export function PriceSlider({
  title,
  options: { min, max, selectedMin, selectedMax },
  updatePriceRange,
}: Props) {
  const { width } = useWindowDimensions();
  const margin = width * 0.075;
  const length = width - 2 * margin;
  const currency = useCurrency();
  const bounds: Range = [min, max];
  const given = priceRange.within([selectedMin, selectedMax], bounds);
  // Where the shopper has moved the knobs to counts until an answer brings other prices.
  const answer = String([bounds, given]);
  const [moved, setMoved] = useState({ range: given, answer });
  const range = moved.answer === answer ? moved.range : given;
  const setRange = (next: Range) => setMoved({ range: next, answer });
  const drag = useRef<{ knob: Knob; slip: number; range: Range }>(undefined);

  const span = bounds[1] - bounds[0];
  if (span <= 0) return null;
  const placeOf = (value: number) => ((value - bounds[0]) / span) * length;
  const priced = (value: number) => displayPrice(currency, value);

  /** In Arabic the low prices lie on the right. */
  const valueAt = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    bounds[0] + (((I18nService.isRTL ? width - pageX : pageX) - margin) / length) * span;

  function grab(event: GestureResponderEvent): boolean {
    const value = valueAt(event);
    const knob = priceRange.nearest(range, value);
    drag.current = { knob, slip: range[knob] - value, range };
    return true; // keeps Android's scroller from taking the finger
  }
  function move(event: GestureResponderEvent): void {
    const held = drag.current;
    if (!held) return;
    held.range = priceRange.moved(held.range, held.knob, valueAt(event) + held.slip, bounds);
    setRange(held.range);
  }
  function release(): void {
    if (drag.current) updatePriceRange(drag.current.range);
    drag.current = undefined;
  }
  /** A screen reader moves a knob by a twentieth of the track. */
  function nudge(knob: Knob, action: string): void {
    const way = Math.ceil(span / 20) * (action === 'increment' ? 1 : -1);
    const next = priceRange.moved(range, knob, range[knob] + way, bounds);
    setRange(next);
    updatePriceRange(next);
  }

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Text type="regular" {...AutomationUtils.testProps('txtPriceHeading')}>
          {title}
        </Text>
        <Text style={styles.range} {...AutomationUtils.testProps('txtPriceRange')}>
          {range.map(priced).join(' - ')}
        </Text>
      </View>
      <View style={[styles.slider, { width: length, marginStart: margin }]}>
        <View style={styles.track} />
        <View style={[styles.chosen, { start: placeOf(range[0]), end: length - placeOf(range[1]) }]} />
        {knobs.map((knob) => (
          <View
            key={knob}
            accessible
            role="slider"
            aria-label={title}
            aria-valuemin={Math.floor(bounds[0])}
            aria-valuemax={Math.ceil(bounds[1])}
            aria-valuenow={Math.round(range[knob])}
            aria-valuetext={priced(range[knob])}
            accessibilityActions={steps}
            onAccessibilityAction={({ nativeEvent }) => nudge(knob, nativeEvent.actionName)}
            style={[styles.knob, { start: placeOf(range[knob]) - touchSize / 2 }]}
            onStartShouldSetResponder={() => true}
            onResponderTerminationRequest={() => false}
            onResponderGrant={grab}
            onResponderMove={move}
            onResponderRelease={release}
            onResponderTerminate={release}
          >
            <View style={styles.untouched}>
              <Image
                source={PlatformUtils.isIOS() ? Images.slider : Images.androidSlider}
                style={styles.picture}
                {...AutomationUtils.testProps('imgSliderKnob')}
              />
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 16 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
  },
  range: { color: colors.gray },
  slider: {
    justifyContent: 'center',
    height: touchSize,
    marginTop: 8,
    userSelect: 'none',
  },
  track: { height: 3, borderRadius: 2, backgroundColor: colors.lightGray },
  chosen: { position: 'absolute', height: 3, backgroundColor: colors.aqua },
  knob: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    height: touchSize,
  },
  // A mouse would drag the picture itself.
  untouched: { pointerEvents: 'none' },
  picture: { width: knobSize, height: knobSize },
});
