import { StyleSheet, View } from 'react-native';
import { buttonCase } from '#/components/atoms/buttonCase';
import { Text } from '#/components/atoms/Text';
import { TextLink } from '#/components/checkout/TextLink';

interface Props {
  title: string;
  link?: { readonly title: string; readonly testId: string; onPress(): void };
}

export const Heading = ({ title, link }: Props) => (
  <View style={styles.row}>
    <Text type="regular" textType="bold" role="heading" style={styles.title}>
      {title}
    </Text>
    {link && (
      <TextLink
        title={buttonCase(link.title)}
        textType="bold"
        onPress={link.onPress}
        testIdButton={link.testId}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
