import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageSvgUri } from '#/components/atoms/ImageSvgUri';
import { Label } from '#/components/atoms/Label';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';

const logoHeight = 18;

interface Props {
  /** The logo's address; without one the name is shown. */
  source: string;
  title: string;
  code: string;
}

/** The brand above its lines. */
export const BasketGroupHeader = memo(function BasketGroupHeader({ source, title, code }: Props) {
  const { width, height } = ImageUtils.getConceptSvgLogoSize(code);
  return (
    <View
      role="heading"
      accessibilityLabel={title}
      style={styles.header}
      {...AutomationUtils.testProps('imgLogo')}
    >
      {source ? (
        <ImageSvgUri
          uri={ConceptUtils.getConceptLogo(code, source)}
          height={logoHeight}
          width={(logoHeight * width) / height}
        />
      ) : (
        <Label type="increasedRegular" textType="bold" {...AutomationUtils.testProps('lblTitle')}>
          {title}
        </Label>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', marginTop: 24, marginHorizontal: theme.layout.screenPadding },
});
