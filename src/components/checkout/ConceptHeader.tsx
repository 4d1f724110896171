import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { ImageUtils } from '#/theme/ImageUtils';
import { ImageSvgUri } from '../atoms/ImageSvgUri';
import { Label } from '../atoms/Label';

interface Props {
  code: string;
  name: string;
  /** The logo's address, with or without its scheme; without a logo the name is shown. */
  imageUrl: string;
  size?: { readonly width: number; readonly height: number };
  style?: StyleProp<ViewStyle>;
}

function checkoutSize(code: string) {
  const logo = ImageUtils.getConceptSvgLogoSize(code);
  const height = ImageUtils.getCheckoutPageConceptLogoHeight();
  return { height, width: (height * logo.width) / logo.height };
}

/** The brand above its lines, in a basket or an order. */
export const ConceptHeader = ({ code, name, imageUrl, size, style }: Props) => (
  <View
    accessible={!!name}
    role="heading"
    accessibilityLabel={name}
    style={[styles.header, style]}
    {...AutomationUtils.testProps('imgLogo')}
  >
    {imageUrl ? (
      <ImageSvgUri
        uri={ConceptUtils.getConceptLogo(code, imageUrl.replace(/^\/\//, 'https://'))}
        {...(size ?? checkoutSize(code))}
      />
    ) : (
      <Label type="increasedRegular" textType="bold" {...AutomationUtils.testProps('lblTitle')}>
        {name}
      </Label>
    )}
  </View>
);

const styles = StyleSheet.create({ header: { alignItems: 'flex-start' } });
