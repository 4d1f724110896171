import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { barcodePattern } from './barcodePattern';
import { CardNumber } from './CardNumber';

interface Props {
  code: string;
  format?: string;
  /** Tills know the programme's cards by it. It is never printed. */
  suffix?: string;
  displayString?: string;
  hideBarcodeNumber?: boolean;
  use2XWidth?: boolean;
}

/** One drawing, so that Arabic does not mirror it; a narrow phone squeezes it and keeps its white edges. */
export function Barcode({ code, format, suffix, displayString, hideBarcodeNumber, use2XWidth }: Props) {
  const pattern = useMemo(
    () => barcodePattern(code + (suffix || 'VO'), format || 'CODE128'),
    [code, suffix, format],
  );
  const bars = [...pattern.matchAll(/1+/g)].map(
    ({ index, 0: bar }) => `M${index} 0h${bar.length}v1H${index}z`,
  );
  return (
    <View style={styles.block}>
      <View
        style={[styles.bars, { width: pattern.length * (use2XWidth ? 2 : 1.75) }]}
        {...AutomationUtils.testProps('bcBarcodeImage')}
      >
        <Svg width="100%" height="100%" viewBox={`0 0 ${pattern.length || 1} 1`} preserveAspectRatio="none">
          <Path d={bars.join('')} fill="#000" />
        </Svg>
      </View>
      {!hideBarcodeNumber && <CardNumber number={displayString || code} testId="txtBarcode" />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 20,
    paddingTop: 14,
    paddingBottom: 24,
    backgroundColor: theme.colors.white,
  },
  bars: { height: 32, maxWidth: '100%' },
});
