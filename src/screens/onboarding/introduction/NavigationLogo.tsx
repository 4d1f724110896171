import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { ConceptUtils } from '#/theme/ConceptUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

/** The brand's logo at the top of a page; a given style replaces the standard one as a whole. */
export const NavigationLogo = ({ imageStyle = styles.logo }: { imageStyle?: StyleProp<ImageStyle> }) => (
  <Image
    source={ConfigHelper.getLanguage() === 'en' ? Images.logo : Images.logoAr}
    resizeMode="cover"
    style={imageStyle}
    accessibilityLabel={ConceptUtils.getLocalizedConceptName()}
    {...AutomationUtils.testProps('iConceptLogo')}
    accessible
  />
);

const styles = StyleSheet.create({
  logo: {
    alignSelf: 'center',
    width: 124,
    height: 32,
    marginVertical: 20,
    marginHorizontal: theme.viewport.width * 0.02,
  },
});
