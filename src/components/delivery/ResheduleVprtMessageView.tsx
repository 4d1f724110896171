import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';

export const LayoutType = { subTitle: 'subTitle', inline: 'inline' } as const;

interface Props {
  titleMessage: string;
  message: string;
  layoutType?: keyof typeof LayoutType;
  boxContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  detailTextStyle?: StyleProp<TextStyle>;
}

/** Says that the delivery of large items will be arranged by phone. */
export const ResheduleVprtMessageView = ({ titleMessage, message, layoutType, ...looks }: Props) => (
  <View style={[styles.band, looks.boxContainerStyle]}>
    <Image source={Images.rescheduleTruck} style={styles.truck} />
    <Text style={[styles.words, looks.detailTextStyle]}>
      {titleMessage !== '' && (
        <Text textType="bold" style={looks.titleStyle}>
          {titleMessage + (layoutType === LayoutType.subTitle ? '\n' : ' ')}
        </Text>
      )}
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  band: { flexDirection: 'row', gap: 12, padding: 12, backgroundColor: theme.colors.whitishYellow },
  truck: { width: 22, height: 15, marginTop: 3 },
  words: { flex: 1 },
});
