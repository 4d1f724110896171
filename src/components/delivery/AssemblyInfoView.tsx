import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

interface Props {
  message: string;
  boxContainerStyle?: StyleProp<ViewStyle>;
}

/** Says that collected furniture comes in pieces. */
export const AssemblyInfoView = ({ message, boxContainerStyle }: Props) =>
  message === '' ? null : (
    <View style={[styles.band, boxContainerStyle]}>
      <Image source={Images.deliveryAssembly} style={styles.tool} />
      <Text style={styles.message}>{message}</Text>
    </View>
  );

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 12,
    backgroundColor: theme.colors.aliceBlue,
  },
  tool: { width: 17, height: 17 },
  message: { flex: 1 },
});
