import { StyleSheet, View } from 'react-native';
import { Text } from '../atoms/Text';

export function EmptyTextView({ text }: { text?: string }) {
  return (
    <View style={styles.container}>
      <Text type="regular" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center', paddingHorizontal: 36 },
});
