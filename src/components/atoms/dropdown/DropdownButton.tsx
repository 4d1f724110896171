import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '#/theme/theme';
import { useSheet } from '../../hooks/useSheet';
import { Button } from '../Button';
import { useFace } from '../FaceContext';
import { type DropdownProps, type DropdownValue, findEntry } from './DropdownProps';
import { DropdownSheet } from './DropdownSheet';

const isGiven = (value: DropdownValue | undefined): value is DropdownValue =>
  value !== undefined && value !== '';

/** A button with the chosen entry; it opens a sheet with the wheel. */
export function DropdownButton({
  data,
  value,
  placeholder = '',
  onDonePress,
  onPress,
  disable = false,
  accessibilityLabel,
  itemStyle,
  image,
  imageStyle,
  iosDropdownStyle,
  placeholderStyle,
  addressValue,
  iconColor = theme.colors.silverDark,
  iconSize = 20,
  iconStyle,
}: DropdownProps) {
  const { os } = useFace();
  const { isOpen, open, close } = useSheet();
  // What the wheel stands at. It keeps its place from one opening to the next, until there is another value.
  const [turnedTo, setTurnedTo] = useState(value);
  useEffect(() => setTurnedTo(value), [value]);
  const shown = addressValue ?? findEntry(data, value);

  const turn = (text: string) => {
    const turned = text === placeholder ? '' : text;
    setTurnedTo(turned);
    if (os === 'android') onDonePress?.(turned);
  };
  const commit = () => {
    // A list that was filled anew may lack the entry: then the wheel stands at its first one.
    const chosen = findEntry(data, turnedTo) ? turnedTo : data[0]?.value;
    // The choice may be refused, and then the old value stays.
    setTurnedTo(value);
    if (isGiven(chosen)) onDonePress?.(chosen);
    close();
  };

  return (
    <View pointerEvents={disable ? 'none' : 'auto'}>
      <Button
        type="ghost"
        size="small"
        numberOfLines={1}
        title={`${shown ? shown.label : placeholder} `}
        titleStyle={[
          styles.title,
          { color: shown ? theme.colors.black : theme.colors.gray },
          placeholderStyle,
        ]}
        icon="chevron-down"
        iconRight
        iconSize={iconSize}
        iconColor={iconColor}
        iconStyle={iconStyle}
        image={image ? { uri: image } : undefined}
        imageStyle={[styles.image, imageStyle]}
        containerStyle={[styles.frame, iosDropdownStyle, disable && styles.disabled]}
        isLocked={disable}
        accessibilityLabel={accessibilityLabel}
        onPress={onPress ?? open}
        testIdButton="btnDrpDownButton"
        testIdTitle="txtDrpDownButton"
      />
      {isOpen && (
        <DropdownSheet
          entries={data}
          selected={String(turnedTo ?? '')}
          itemStyle={itemStyle}
          onTurn={turn}
          onCancel={close}
          onDone={commit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    minHeight: 44,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.gray,
    backgroundColor: theme.colors.white,
  },
  disabled: { opacity: 0.5 },
  title: { maxWidth: '85%' },
  image: { width: 24, height: 24 },
});
