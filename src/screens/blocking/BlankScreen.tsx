import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { theme } from '#/theme/theme';

/** No flow opens it, so its text is not translated. */
export function BlankScreen() {
  return (
    <View style={styles.page}>
      <Text>blank screen</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.white },
});
