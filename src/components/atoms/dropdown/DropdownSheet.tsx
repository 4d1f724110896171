import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { Button } from '../Button';
import type { DropdownEntry } from './DropdownProps';
import { Wheel } from './Wheel';

interface Props {
  entries: readonly DropdownEntry[];
  selected: string;
  itemStyle?: StyleProp<TextStyle>;
  onTurn: (value: string) => void;
  onCancel: () => void;
  onDone: () => void;
}

const rowHeight = 48;
const panelHeight = theme.viewport.height / 3;

/** Slides up from the bottom. A touch beside the buttons and the wheel closes it without a choice. */
export function DropdownSheet({ entries, selected, itemStyle, onTurn, onCancel, onDone }: Props) {
  const { t } = useTranslation();
  return (
    <Modal transparent animationType="slide" onRequestClose={onCancel} aria-label={t('select')}>
      <View style={styles.sheet} {...AutomationUtils.testProps('modDropDownModal')} accessible={false}>
        <Pressable style={StyleSheet.absoluteFill} accessible={false} focusable={false} onPress={onCancel} />
        <View style={styles.panel} pointerEvents="box-none">
          <View style={styles.row} pointerEvents="box-none">
            <Button
              type="link"
              size="small"
              title={t('cancel')}
              containerStyle={styles.button}
              onPress={onCancel}
              testIdButton="btnCancelButton"
              testIdTitle="txtCancelButton"
            />
            <Button
              type="link"
              size="small"
              title={t('done')}
              textType="bold"
              containerStyle={styles.button}
              onPress={onDone}
              testIdButton="btnDoneButton"
              testIdTitle="txtDoneButton"
            />
          </View>
          <Wheel
            entries={entries}
            selected={selected}
            height={panelHeight - rowHeight}
            itemStyle={itemStyle}
            onTurn={onTurn}
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, justifyContent: 'flex-end' },
  panel: { height: panelHeight, backgroundColor: theme.colors.lightBlue, overflow: 'hidden' },
  row: { height: rowHeight, flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 8 },
  button: { height: rowHeight, minWidth: 64 },
});
