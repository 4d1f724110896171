import { ScrollView, StyleSheet } from 'react-native';
import { HtmlText } from '#/components/molecules/HtmlText';
import { ModalView } from '#/components/organisms/ModalView';
import { theme } from '#/theme/theme';

interface Props {
  isModalVisible: boolean;
  /** HTML. */
  infoDescription: string;
  onCloseModal(): void;
}

export const CardInfoModal = ({ isModalVisible, infoDescription, onCloseModal }: Props) => (
  <ModalView
    visible={isModalVisible}
    animationType="fade"
    onClose={onCloseModal}
    modalContainerStyle={styles.box}
  >
    <ScrollView alwaysBounceVertical={false}>
      <HtmlText html={infoDescription} />
    </ScrollView>
  </ModalView>
);

const styles = StyleSheet.create({
  box: {
    width: theme.viewport.width * 0.9,
    maxWidth: '100%',
    maxHeight: '80%',
    padding: 20,
    borderRadius: 4,
    backgroundColor: theme.colors.white,
  },
});
