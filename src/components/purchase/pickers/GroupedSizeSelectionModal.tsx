import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { I18nService } from '#/i18n/I18nService';
import type { ExtendedProductsReferences } from '#/models/ExtendedProductsReferences';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { ChoiceArea } from '../../atoms/ChoiceArea';
import { Text } from '../../atoms/Text';
import { BottomSheet } from '../../organisms/BottomSheet';
import { SheetHeader } from '../SheetHeader';

interface Props {
  data: readonly ExtendedProductsReferences[];
  isModalVisible: boolean;
  /** The name of the one that is on show. */
  selectedSize: string;
  onItemClick: (target: ExtendedProductsReferences['target']) => void;
  /** Called on a tap beside the sheet. */
  onCloseModal: () => void;
  /** Called by the header's cross or, without `isShowCloseButton`, by its arrow. */
  onBackPress: () => void;
  isShowCloseButton?: boolean;
}

/** The sizes of a product that are each a product of their own. */
export const GroupedSizeSelectionModal = ({ data, selectedSize, onBackPress, ...props }: Props) => (
  <BottomSheet visible={props.isModalVisible} onClose={props.onCloseModal}>
    <View style={styles.header}>
      <SheetHeader
        title={I18nService.t('discovery:selectASize')}
        {...(props.isShowCloseButton ? { onClose: onBackPress } : { onBack: onBackPress })}
      />
    </View>
    <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.list}>
      {data.map(({ target }, place) => (
        <ChoiceArea
          key={target.code}
          kind="radio"
          isChosen={target.name === selectedSize}
          style={[styles.row, place > 0 && styles.ruled]}
          onPress={() => props.onItemClick(target)}
        >
          <Text type="large" style={styles.name}>
            {target.name}
          </Text>
          {target.name === selectedSize && <Image source={Images.greenTick} style={styles.tick} />}
        </ChoiceArea>
      ))}
    </ScrollView>
  </BottomSheet>
);

const { screenPadding } = theme.layout;
const styles = StyleSheet.create({
  header: { paddingHorizontal: screenPadding, borderBottomWidth: 1, borderColor: theme.colors.lightGray },
  list: { paddingHorizontal: screenPadding },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  ruled: { borderTopWidth: 1, borderColor: theme.colors.lightGray },
  name: { flex: 1 },
  tick: { width: 24, height: 24 },
});
