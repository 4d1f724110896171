import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { TextWeight } from '../atoms/useTextAtom';
import type { PriceValue } from './isWasPriceShown';
import type { TextFieldType } from './textAtom';

export interface PriceTagProps {
  price: PriceValue;
  wasPrice?: PriceValue;
  flexDirection?: ViewStyle['flexDirection'];
  containerStyle?: StyleProp<ViewStyle>;
  priceStyle?: StyleProp<TextStyle>;
  /** Styles the box around the former price. */
  discountPriceStyle?: StyleProp<ViewStyle>;
  priceTextSize?: string;
  priceTextType?: TextWeight;
  priceTextFieldType?: TextFieldType;
  showDiscountedPriceRose?: boolean;
}
