import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/** Scrolls a content page. */
export const PageScroller = (props: ScrollViewProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    contentContainerStyle={styles.content}
    {...props}
  />
);

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 20 } });
