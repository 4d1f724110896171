import { StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { BottomSheet } from '../../organisms/BottomSheet';
import { SheetHeader } from '../SheetHeader';
import { NotifiedAddress } from './NotifiedAddress';

interface Props {
  isVisible: boolean;
  userEmail: string;
  onCloseNotifyMeSuccess: () => void;
}

/** Confirms that the shopper will be told when the product is back. */
export const NotifyMeSuccessModal = ({ isVisible, userEmail, onCloseNotifyMeSuccess }: Props) => (
  <BottomSheet visible={isVisible} onBack={onCloseNotifyMeSuccess}>
    <View style={styles.panel}>
      <SheetHeader title={I18nService.t('discovery:stockBack')} onClose={onCloseNotifyMeSuccess} />
      <NotifiedAddress email={userEmail} />
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  panel: { paddingHorizontal: theme.layout.screenPadding, paddingBottom: 20 },
});
