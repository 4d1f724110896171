import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

interface Props {
  ref?: Ref<ScrollView>;
  containerId?: string;
  listId?: string;
  children: ReactNode;
}

const named = (id?: string) => (id ? { ...AutomationUtils.testProps(id), accessible: false } : {});

/** Rows under the search field: taps reach them while the keyboard is up, and a drag puts it away. */
export const ListFrame = ({ ref, containerId, listId, children }: Props) => (
  <View style={styles.frame} {...named(containerId)}>
    <ScrollView ref={ref} keyboardShouldPersistTaps="always" keyboardDismissMode="on-drag" {...named(listId)}>
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: theme.colors.white } });
