import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { watchAppState } from '#/platform/device/appState';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';
import { useIsInFront } from '../../hooks/useIsInFront';
import type { RailTimer } from './RailTimer';

const { colors, layout } = theme;

interface Props {
  timer: RailTimer;
  /** Called when the sale is over. */
  triggerHideRailCallback: () => void;
}

const twoDigits = (count: number): string => String(count).padStart(2, '0');

const unitLetters = {
  hour: 'common:hourLetter',
  minute: 'common:minuteLetter',
  second: 'common:secondLetter',
} as const;

const boxesFor = (seconds: number | undefined) =>
  [
    ['hour', seconds === undefined ? '00' : String(Math.floor(seconds / 3600))],
    ['minute', twoDigits(Math.floor((seconds ?? 0) / 60) % 60)],
    ['second', twoDigits((seconds ?? 0) % 60)],
  ] as const;

/** Counts down to the end of a flash sale, while somebody can see it. */
export function ProductCarousalTimer({ timer: { timerEndTime = 0 }, triggerHideRailCallback }: Props) {
  const [seconds, setSeconds] = useState<number>();
  const [isAppActive, setAppActive] = useState(true);
  const isRunning = useIsInFront() && isAppActive;
  const end = useEffectEvent(triggerHideRailCallback);

  useEffect(() => watchAppState((state) => setAppActive(state === 'active')), []);
  useEffect(() => {
    if (!isRunning) return;
    const tick = () => {
      const left = Math.round((timerEndTime - Date.now()) / 1000);
      if (left >= 1) return setSeconds(left);
      clearInterval(ticks);
      end();
    };
    const ticks = setInterval(tick, 1000);
    tick();
    return () => clearInterval(ticks);
  }, [isRunning, timerEndTime]);

  return (
    <View accessible accessibilityRole="timer" style={styles.row}>
      {boxesFor(seconds).map(([unit, count]) => (
        <Fragment key={unit}>
          {unit !== 'hour' && (
            <Text textType="bold" aria-hidden>
              :
            </Text>
          )}
          <View style={styles.box}>
            <Text textType="bold" style={styles.count}>
              {count + I18nService.t(unitLetters[unit])}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 4,
    marginHorizontal: layout.screenPadding,
    marginBottom: 12,
  },
  box: { minWidth: 44, padding: 4, borderRadius: 4, backgroundColor: colors.jaguar },
  count: { color: colors.white, textAlign: 'center', fontVariant: ['tabular-nums'] },
});
