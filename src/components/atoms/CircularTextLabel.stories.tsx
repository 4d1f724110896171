import { StyleSheet, View } from 'react-native';
import type { StoryGroup } from '../stories/StoryGroup';
import { CircularTextLabel } from './CircularTextLabel';
import { Text } from './Text';

export const group: StoryGroup = {
  title: 'Circular Text Label',
  component: CircularTextLabel,
  stories: {
    'Circular Text Label': () => (
      <>
        <Text type="regular">Circular Text Label</Text>
        <View style={styles.row}>
          <CircularTextLabel size={28} text="1" />
        </View>
      </>
    ),
  },
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
