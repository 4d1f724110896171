import { StyleSheet, View } from 'react-native';
import { chevron } from '#/components/atoms/chevron';
import { NavigationItem, type NavigationItemProps } from '#/components/organisms/NavigationItem';
import { theme } from '#/theme/theme';

export interface MenuRow extends NavigationItemProps {
  /** It acts at once and opens no screen, so its row has no arrow. */
  readonly isAction?: boolean;
}

/** Rows that belong together, with rules between them. */
export function MenuGroup({ rows }: { rows: readonly MenuRow[] }) {
  if (rows.length === 0) return null;

  return (
    <View style={styles.group}>
      {rows.map(({ isAction, ...row }, index) => (
        <NavigationItem
          key={`${row.prefixTestId} ${row.title}`}
          iconLeftSize={25}
          iconRightName={isAction ? undefined : chevron.onward()}
          iconRightColor={theme.colors.silverDark}
          isShowDivider={index < rows.length - 1}
          {...row}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.colors.lightGray,
    backgroundColor: theme.colors.white,
  },
});
