import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '#/components/atoms/Button';
import { readerButton } from '#/components/atoms/readerButton';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Modal } from '#/platform/views/Modal';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { useListening } from './useListening';

const { colors, viewport } = theme;

interface Props {
  isModalVisible: boolean;
  updateModal: (isVisible: false) => void;
  /** Called when the panel has left the screen, but not on Android. */
  onDismiss: () => void;
  /** Gets every final text. */
  updateSearchString: (text: string) => void;
}

/** The voice search: it listens for as long as it shows. */
export const SpeechToText = memo(function SpeechToText({
  isModalVisible,
  updateModal,
  onDismiss,
  updateSearchString,
}: Props) {
  const { t } = useTranslation();
  const close = () => updateModal(false);
  const heard = useListening(isModalVisible, updateSearchString, close);
  const isIOS = PlatformUtils.isIOS();
  const microphone = <Image source={Images.mic} resizeMode="contain" style={styles.microphone} />;

  return (
    <Modal
      visible={isModalVisible}
      transparent={isIOS}
      animationType={isIOS ? 'slide' : 'fade'}
      onRequestClose={close}
      onDismiss={onDismiss}
      aria-label={t('discovery:searchHint')}
    >
      {isIOS ? (
        <SafeAreaView edges={['bottom']} style={styles.panel}>
          <View style={styles.upper}>{microphone}</View>
          <View style={styles.buttons}>
            <View style={styles.done}>
              <Button
                title={t('common:done')}
                textType="bold"
                titleStyle={styles.doneTitle}
                onPress={close}
                testIdButton="btnVoiceDone"
              />
            </View>
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={t('discovery:searchByTyping')}
              style={styles.keyboard}
              onPress={close}
              {...AutomationUtils.testProps('btnVoiceKeyboard')}
            >
              <Image source={Images.keyboard} resizeMode="contain" style={styles.keyboardPicture} />
            </Touchable>
          </View>
        </SafeAreaView>
      ) : (
        <View style={styles.ground}>
          <View style={styles.box}>
            <View {...readerButton(t('common:close'), close)}>{microphone}</View>
            <Text type="regular" numberOfLines={4} style={styles.heard}>
              {heard}
            </Text>
          </View>
        </View>
      )}
    </Modal>
  );
});

const styles = StyleSheet.create({
  microphone: { width: 50, height: 50 },

  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  box: {
    alignItems: 'center',
    width: '50%',
    minHeight: '30%',
    paddingTop: 40,
    borderRadius: 12,
    backgroundColor: colors.lightGray,
  },
  heard: { margin: 16, textAlign: 'center' },

  panel: { height: viewport.height / 3, marginTop: 'auto', backgroundColor: colors.lightGray },
  upper: { flex: 0.8, alignItems: 'center', justifyContent: 'center' },
  buttons: {
    flex: 0.2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
  },
  done: { width: '70%' },
  doneTitle: { color: colors.white },
  keyboard: {
    position: 'absolute',
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: '15%',
    height: 44,
  },
  keyboardPicture: { width: 28, height: 28 },
});
