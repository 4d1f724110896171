/*
 * Shows the same sentence with the link at its start, in its middle and at its end, the three ways
 * a label is split.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { AttributedLabel } from './AttributedLabel';

/**
 * Called while the group is built, it returns the function that draws the story later.
 */
const page = (activeString: string) => () => (
  <SafeAreaView style={styles.page}>
    <StoryHeading text="Attributed label" />
    <AttributedLabel attributedString="Go to Help Center" activeString={activeString} />
  </SafeAreaView>
);

export const group: StoryGroup = {
  title: 'AttributedLabel',
  component: AttributedLabel,
  stories: {
    'Link at the beginning': page('Go'),
    'Link in the middle': page('to'),
    'Link at the end': page('Help Center'),
  },
};

const styles = StyleSheet.create({ page: { flex: 1 } });
