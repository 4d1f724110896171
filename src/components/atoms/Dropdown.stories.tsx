import { StyleSheet, View } from 'react-native';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { Dropdown } from './Dropdown';

const entries = [
  { label: '1', value: 1 },
  { label: '2', value: 2 },
];

export const group: StoryGroup = {
  title: 'Dropdown',
  component: Dropdown,
  stories: {
    Dropdown: () => (
      <>
        <StoryHeading text="DropDown" />
        <View style={styles.start}>
          <Dropdown data={entries} value={1} />
        </View>
      </>
    ),
  },
};

const styles = StyleSheet.create({ start: { alignItems: 'flex-start' } });
