import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { ScaledImage } from '../../atoms/ScaledImage';
import { Text } from '../../atoms/Text';
import { CmsLinkButton } from './CmsLinkButton';
import { sectionTexts } from './sectionTexts';

const { colors } = theme;

interface Props {
  component: CMSComponent;
  containerStyle?: StyleProp<ViewStyle>;
  onLinkPress?: (url: string) => void;
}

/** The centred header of the group's own brands. */
export function CmsInHouseHeader({ component, containerStyle, onLinkPress }: Props) {
  const { title, header, headerImage, description, titleStyleDesign, descStyleDesign, link } = component;
  const picture = headerImage.medias[0]?.url;
  const { width } = useWindowDimensions();
  return (
    <View
      style={[styles.column, containerStyle]}
      {...AutomationUtils.testProps('viwTrending')}
      accessible={false}
    >
      {!!title && <Text style={sectionTexts.title(titleStyleDesign)}>{title}</Text>}
      {!!header && (
        <Text type="large" textType="bold" accessibilityRole="header" style={styles.header}>
          {header.toUpperCase()}
        </Text>
      )}
      {!!picture && <ScaledImage key={picture} uri={picture} width={(width * 2) / 3} />}
      {!!description && <Text style={sectionTexts.description(descStyleDesign)}>{description}</Text>}
      <CmsLinkButton link={link} titleStyle={styles.link} onLinkPress={onLinkPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: theme.layout.screenPadding },
  header: {
    // Room for Arabic letters that an iPhone draws above their line. The margin takes it back.
    marginTop: -16,
    paddingTop: 16,
    fontSize: 40,
    lineHeight: 48,
    textAlign: 'center',
    color: colors.gold,
  },
  link: { fontSize: 12, color: colors.black },
});
