import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

interface Props {
  index: number;
  image: ImageSourcePropType;
  title: string;
  subTitle: string;
  style?: StyleProp<ViewStyle>;
}

const { testProps } = AutomationUtils;

/** Presents something new in the app. */
export const NewFeatureTile = ({ index, image, title, subTitle, style }: Props) => (
  <View style={style} {...testProps(`TVNewFeatureTile${index}`)} accessible={false}>
    <Image
      source={image}
      resizeMode="contain"
      style={styles.image}
      {...testProps('imgNewFeatureOnBoardingImage')}
    />
    <Title textType="bold" style={styles.title} {...testProps(`tTitle${index}`)}>
      {title}
    </Title>
    <Text type="regular" isMuted style={styles.subTitle} {...testProps(`tSubtitle${index}`)}>
      {subTitle}
    </Text>
  </View>
);

const side = theme.viewport.width * 0.78;

const styles = StyleSheet.create({
  image: { width: side, height: side, flexShrink: 1, alignSelf: 'center' },
  title: { textAlign: 'center', marginTop: 24 },
  subTitle: { textAlign: 'center', marginTop: 8 },
});
