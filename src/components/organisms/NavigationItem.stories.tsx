import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';
import { FullWidth } from '../stories/FullWidth';
import { headed, type StoryGroup } from '../stories/StoryGroup';
import { NavigationItem, type NavigationItemProps } from './NavigationItem';

const rows: readonly NavigationItemProps[] = [
  { title: 'Title only' },
  { title: 'With a glyph', iconLeftName: 'favourite-outline', iconLeftSize: 22 },
  { title: 'Marked as new', isNewFlag: true },
  { title: 'Can be opened', isExpand: true, isCollapse: true },
];

export const group: StoryGroup = {
  title: 'NavigationItem',
  component: NavigationItem,
  stories: {
    All: headed('NavigationItem', () => (
      <FullWidth>
        {rows.map((row) => (
          <NavigationItem key={row.title} {...row} style={styles.row} />
        ))}
      </FullWidth>
    )),
  },
};

const styles = StyleSheet.create({
  row: {
    marginVertical: 5,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.silver,
  },
});
