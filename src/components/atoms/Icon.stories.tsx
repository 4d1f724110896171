import { StyleSheet, View } from 'react-native';
import { glyphNames } from '#/theme/icons/glyphs';
import { type StoryGroup, StoryLabel } from '../stories/StoryGroup';
import { Icon } from './Icon';

export const group: StoryGroup = {
  title: 'Icon',
  component: Icon,
  stories: {
    'all glyphs': () => (
      <View style={styles.sheet}>
        {glyphNames.map((name) => (
          <View key={name} style={styles.cell}>
            <Icon name={name} size={24} />
            <StoryLabel text={name} />
          </View>
        ))}
      </View>
    ),
  },
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { flexGrow: 1, minWidth: 112, height: 64, paddingHorizontal: 4, alignItems: 'center' },
});
