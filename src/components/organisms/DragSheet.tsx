import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Image, Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { I18nService } from '#/i18n/I18nService';
import { sheetListTouch } from '#/platform/look/sheetListTouch';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { readerButton } from '../atoms/readerButton';
import { restingPoint } from './restingPoint';

export interface DragSheetProps {
  /** Where the sheet's top edge rests, counted from the top of the covered area: the most open point first. */
  snapPoints: readonly number[];
  renderContent?: ReactNode;
  /** Takes the content's place while the sheet rests at its second point. */
  renderHalfContent?: ReactNode;
  /** Hides the drag knob, except at the second point. */
  shouldHideSlider?: boolean;
  /** The look at the first point, and that at all others. */
  styleContainerForHalfDrawer?: StyleProp<ViewStyle>;
  styleContainerForFullDrawer?: StyleProp<ViewStyle>;
}

/** A spring of tension 68 and friction 12, as React Native's `Animated` counts them. */
const spring = { stiffness: 331.56, damping: 37, mass: 1 };

/** A bottom sheet that a finger drags from one resting point to the next. It opens at the lowest. */
export function DragSheet({
  snapPoints,
  renderContent,
  renderHalfContent,
  shouldHideSlider = false,
  styleContainerForHalfDrawer = styles.open,
  styleContainerForFullDrawer = styles.lower,
}: DragSheetProps) {
  const first = snapPoints[0] ?? 0;
  const last = snapPoints.at(-1) ?? 0;
  const [lastSnap, setLastSnap] = useState(last);
  const [isListAtTop, setListAtTop] = useState(true);
  const isOpen = lastSnap === first;
  const isHalfOpen = lastSnap === snapPoints[1];

  const rest = useSharedValue(last);
  const drag = useSharedValue(0);
  /** What the list had scrolled when the drag began: it scrolls back before the sheet moves. */
  const listOffset = useSharedValue(0);
  const scrolled = useSharedValue(0);
  const list = useAnimatedRef<Animated.ScrollView>();

  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(rest.value + drag.value - listOffset.value, first, last) }],
  }));
  const onScroll = useAnimatedScrollHandler((event) => {
    const isAtTop = event.contentOffset.y <= 0;
    if (isAtTop !== scrolled.value <= 0) scheduleOnRN(setListAtTop, isAtTop);
    scrolled.value = event.contentOffset.y;
  });

  const moveTo = useCallback(
    (target: number, velocity = 0) => {
      setLastSnap(target);
      // It scrolls only in an open sheet, so a lower one has to show how it begins.
      if (target !== first) list.current?.scrollTo({ y: 0 });
      rest.value = withSpring(target, { ...spring, velocity });
    },
    [first, list, rest],
  );

  const { body, knob } = useMemo(() => {
    const release = (distance: number, velocity: number) =>
      moveTo(restingPoint(snapPoints, lastSnap, distance, velocity), velocity);
    const follow = (pan: PanGesture) =>
      pan.onEnd((event) => {
        'worklet';
        const distance = event.translationY - listOffset.value;
        rest.value = clamp(rest.value + distance, first, last);
        drag.value = 0;
        listOffset.value = 0;
        scheduleOnRN(release, distance, event.velocityY);
      });
    return {
      knob: follow(
        Gesture.Pan().onUpdate((event) => {
          drag.value = event.translationY;
        }),
      ),
      body: follow(
        Gesture.Pan()
          .activeOffsetY([-10, 10])
          .onStart(() => {
            listOffset.value = isOpen ? scrolled.value : 0;
          })
          .onUpdate((event) => {
            drag.value = event.translationY;
            // A finger that goes on after the sheet has reached its top scrolls the list.
            const beyond = first - (rest.value + event.translationY);
            if (!isOpen && beyond > 0) scrollTo(list, 0, beyond, false);
          }),
      ),
    };
  }, [snapPoints, lastSnap, first, last, isOpen, moveTo, rest, drag, listOffset, scrolled, list]);

  // Lower down, a field in the sheet would lie under the keyboard.
  const isTyping = useRef(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      if (isTyping.current) moveTo(first);
    });
    return () => shown.remove();
  }, [first, moveTo]);

  const bodyAndList = useMemo(() => Gesture.Simultaneous(body, Gesture.Native()), [body]);

  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          isOpen ? styleContainerForHalfDrawer : styleContainerForFullDrawer,
          place,
        ]}
      >
        {(!shouldHideSlider || isHalfOpen) && (
          <GestureDetector gesture={knob}>
            <View
              style={styles.knob}
              {...readerButton(I18nService.t(isOpen ? 'common:showLess' : 'myAccount:showMore'), () => {
                // In a browser, a mouse that has drawn the sheet also clicks on the knob when it lets go.
                const isMoving = Math.abs(rest.value - lastSnap) > 1;
                if (!isMoving) moveTo(isOpen ? last : first);
              })}
            >
              <Image source={Images.minus} />
            </View>
          </GestureDetector>
        )}
        <GestureDetector gesture={bodyAndList}>
          <Animated.ScrollView
            ref={list}
            style={{ marginBottom: first }}
            contentContainerStyle={[styles.list, sheetListTouch(isOpen, isListAtTop)]}
            scrollEnabled={isOpen}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            overScrollMode="never"
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            onScroll={onScroll}
            onFocus={() => {
              isTyping.current = true;
            }}
            onBlur={() => {
              isTyping.current = false;
            }}
          >
            {renderHalfContent && isHalfOpen ? renderHalfContent : renderContent}
          </Animated.ScrollView>
        </GestureDetector>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  open: { padding: 12, backgroundColor: theme.colors.white },
  lower: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.colors.white,
    shadowColor: theme.colors.black,
    shadowOffset: { width: 0, height: 12 },
    shadowOpacity: 0.58,
    shadowRadius: 16,
    elevation: 24,
  },
  list: { flexGrow: 1 },
  // Ten points high, but a finger may take it by the sheet's edge.
  knob: { height: 22, marginTop: -12, paddingTop: 12, alignItems: 'center', justifyContent: 'center' },
});
