import { StyleSheet, View } from 'react-native';
import type { StoryGroup } from '../stories/StoryGroup';
import { NoSearchResults } from './NoSearchResults';

export const group: StoryGroup = {
  title: 'Search Results',
  component: NoSearchResults,
  stories: {
    'No Search Results': () => (
      <View style={styles.column}>
        <NoSearchResults searchItem="test" />
      </View>
    ),
  },
};

const styles = StyleSheet.create({ column: { flex: 1, width: '100%' } });
