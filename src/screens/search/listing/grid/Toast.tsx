import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AlertText } from '#/components/atoms/AlertText';
import { CloseArea } from '#/components/atoms/CloseArea';
import { Touchable } from '#/components/atoms/Touchable';
import { I18nService } from '#/i18n/I18nService';
import { Modal } from '#/platform/views/Modal';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

interface Props {
  isVisible: boolean;
  onCloseToastModal: () => void;
}

/** Says that the product is in the basket. The listing takes no touches meanwhile, so the first one closes it. */
export function Toast({ isVisible, onCloseToastModal }: Props) {
  const message = I18nService.t('discovery:addToBasketSuccessMessage');
  return (
    <Modal
      transparent
      animationType="fade"
      visible={isVisible}
      aria-label={message}
      onRequestClose={onCloseToastModal}
    >
      <SafeAreaView edges={['bottom']} style={styles.place}>
        <CloseArea onPress={onCloseToastModal} />
        <View style={styles.bar}>
          <Image source={Images.tick} style={styles.picture} />
          <AlertText type="large" style={styles.message}>
            {message}
          </AlertText>
          <Touchable
            role="button"
            aria-label={I18nService.t('common:close')}
            style={styles.close}
            onPress={onCloseToastModal}
          >
            <Image source={Images.navigationClose} style={styles.picture} />
          </Touchable>
        </View>
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  // Above the tab bar.
  place: { flex: 1, justifyContent: 'flex-end', paddingBottom: 68 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingStart: 16,
    backgroundColor: theme.colors.lightGray,
  },
  message: { flex: 1 },
  close: { padding: 16 },
  picture: { width: 18, height: 18 },
});
