import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { Touchable } from '../atoms/Touchable';

interface Props {
  onPress(): void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const AddToWalletButton = ({ onPress, ...area }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel="Apple Wallet"
    onPress={() => onPress()}
    {...area}
    {...AutomationUtils.testProps('btnAddToWallet')}
  >
    <Image
      source={ConfigHelper.isEnglishLanguage() ? Images.appleWalletButton : Images.appleWalletButtonAR}
      resizeMode="contain"
      style={styles.artwork}
    />
  </Touchable>
);

const styles = StyleSheet.create({ artwork: { width: '100%', height: 44 } });
