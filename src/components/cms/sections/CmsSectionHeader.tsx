import { StyleSheet, View } from 'react-native';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import { theme } from '#/theme/theme';
import { Text } from '../../atoms/Text';
import { sectionTexts } from './sectionTexts';

interface Props {
  trendingListData: CMSComponent;
}

/** A paragraph between the banners of a page. */
export function CmsSectionHeader({ trendingListData }: Props) {
  const { title, description, titleStyleDesign, descStyleDesign } = trendingListData;
  return (
    <View style={styles.column}>
      {!!title && (
        <Text textType="bold" accessibilityRole="header" style={sectionTexts.title(titleStyleDesign)}>
          {title}
        </Text>
      )}
      {!!description && <Text style={sectionTexts.description(descStyleDesign)}>{description}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingHorizontal: theme.layout.screenPadding },
});
