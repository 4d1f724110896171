import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { I18nService } from '#/i18n/I18nService';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { CloseArea } from '../atoms/CloseArea';

const { colors } = theme;

interface Props {
  visible: boolean;
  /** Called by Android's back button. */
  onCloseModal: () => void;
  /** Called on a tap beside the sheet, and when the sheet is pulled down again. */
  onOverlayClicked: () => void;
  initialHt: number;
  finalHt: number;
  children?: ReactNode;
}

/** A sheet that shows its first rows and can be pulled up to the rest. */
export function RatingBottomSheet({
  visible,
  onCloseModal,
  onOverlayClicked,
  initialHt,
  finalHt,
  children,
}: Props) {
  return (
    <Modal
      transparent
      animationType="slide"
      visible={visible}
      onRequestClose={onCloseModal}
      aria-label={I18nService.t('common:details')}
    >
      <CloseArea style={styles.backdrop} onPress={onOverlayClicked} />
      <View style={[styles.sheet, { height: finalHt }]}>
        <ScrollView
          stickyHeaderIndices={[1]}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={40}
          contentContainerStyle={styles.filled}
          onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y <= 0 && onOverlayClicked()}
        >
          <Pressable
            accessible={false}
            focusable={false}
            style={{ height: finalHt - initialHt }}
            onPress={onOverlayClicked}
          />
          <View style={styles.strip}>
            <View style={styles.handle} />
          </View>
          <SafeAreaView edges={['bottom']} style={[styles.filled, styles.content]}>
            {children}
          </SafeAreaView>
        </ScrollView>
      </View>
    </Modal>
  );
}

const rounded = { borderTopStartRadius: 16, borderTopEndRadius: 16 };

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#25252599' },
  sheet: { ...rounded, marginTop: 'auto', maxHeight: '100%', overflow: 'hidden' },
  filled: { flexGrow: 1 },
  strip: { ...rounded, paddingVertical: 10, backgroundColor: colors.white },
  handle: { alignSelf: 'center', width: 48, height: 6, borderRadius: 3, backgroundColor: colors.darkGray },
  content: { backgroundColor: colors.white },
});
