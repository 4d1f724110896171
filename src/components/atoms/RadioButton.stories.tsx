import { StyleSheet, Text } from 'react-native';
import { textStart } from '#/platform/look/mirror';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { RadioButton } from './RadioButton';

export const group: StoryGroup = {
  title: 'RadioButton',
  component: RadioButton,
  stories: {
    'Radio Button': () => (
      <>
        <StoryHeading text="Radio Button" />
        <Text style={styles.label}>Selected</Text>
        <RadioButton selected title="selected" />
        <Text style={styles.label}>UnSelected</Text>
        <RadioButton selected={false} title="Unselected" />
      </>
    ),
  },
};

const styles = StyleSheet.create({ label: { ...textStart, fontWeight: 'bold', marginVertical: 8 } });
