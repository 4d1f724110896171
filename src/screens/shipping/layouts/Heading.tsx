import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/atoms/Text';

interface Props {
  title: string;
  /** A grey line under it. */
  note?: string;
  isLarge?: boolean;
}

export const Heading = ({ title, note, isLarge }: Props) => (
  <View style={styles.box}>
    <Text type={isLarge ? 'large' : 'regular'} textType="bold" role="heading">
      {title}
    </Text>
    {!!note && <Text isMuted>{note}</Text>}
  </View>
);

const styles = StyleSheet.create({ box: { gap: 4 } });
