import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyleUtils } from '#/theme/StyleUtils';
import { theme } from '#/theme/theme';
import type { PriceTagProps } from './PriceTagProps';

interface Props extends Pick<PriceTagProps, 'flexDirection' | 'containerStyle' | 'discountPriceStyle'> {
  /** The price to pay. */
  children: ReactNode;
  /** The former price, which is struck through. */
  struck: ReactNode;
}

export function PriceTagFrame({
  flexDirection = 'row',
  containerStyle,
  discountPriceStyle,
  children,
  struck,
}: Props) {
  return (
    <View style={[flexDirection === 'row' ? styles.row : [styles.stack, { flexDirection }], containerStyle]}>
      {children}
      {struck ? (
        <View style={discountPriceStyle}>
          {struck}
          <View style={styles.strike} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    alignItems: 'center',
    marginTop: 2,
    columnGap: StyleUtils.widthPercentage(2.13),
  },
  stack: { alignItems: 'flex-start', marginTop: 2 },
  strike: {
    position: 'absolute',
    top: '50%',
    start: 0,
    end: 0,
    height: 0.8,
    backgroundColor: theme.colors.gray,
  },
});
