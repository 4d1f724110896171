import { Picker } from '@react-native-picker/picker';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { type DropdownEntry, type DropdownProps, type DropdownValue, findEntry } from './DropdownProps';
import { pickerLook } from './pickerLook';

/** The phone's own picker: every choice counts at once. */
export function DropdownPicker({
  data,
  value,
  placeholder = '',
  onDonePress,
  disable = false,
  accessibilityLabel,
  itemStyle,
  image,
  imageStyle,
  imageWithText = false,
  androidContainerStyle,
  pickerContainerStyle,
  androidDropdownStyle,
  androidPlaceHolderStyle,
}: DropdownProps) {
  const chosen = findEntry(data, value);
  const { color = theme.colors.black } = StyleSheet.flatten(androidPlaceHolderStyle) ?? {};
  const none: DropdownEntry = { value: placeholder, label: placeholder, color: String(color) };
  // Without an empty entry the first one would look chosen, and could not be chosen.
  const hasNone = placeholder !== '' || !chosen;
  const entries = hasNone ? [none, ...data] : data;
  const hasImage = imageWithText && !!image;

  // Android's picker shows what was picked until its value changes: after a refusal it is drawn anew.
  const [refusals, setRefusals] = useState(0);
  const choose = async (picked: DropdownValue) => {
    if ((await onDonePress?.(picked)) === false) setRefusals((count) => count + 1);
  };
  return (
    <View
      pointerEvents={disable ? 'none' : 'auto'}
      style={[styles.frame, androidContainerStyle, disable && !hasImage && styles.disabled]}
      {...AutomationUtils.testProps('viwPicker')}
      accessible={false}
    >
      {hasImage && <Image source={{ uri: image }} resizeMode="contain" style={[styles.image, imageStyle]} />}
      <View style={[styles.holder, pickerContainerStyle]}>
        <Picker
          key={`${entries.length} ${refusals}`}
          mode="dropdown"
          enabled={!disable}
          accessibilityLabel={accessibilityLabel}
          selectedValue={chosen ? chosen.value : placeholder}
          onValueChange={(_, index) => {
            const entry = entries[index];
            if (entry) choose(entry === none ? '' : entry.value);
          }}
          itemStyle={itemStyle}
          style={[styles.picker, pickerLook, androidDropdownStyle]}
          {...AutomationUtils.testProps('picker')}
        >
          {entries.map((entry) => (
            <Picker.Item
              key={entry === none ? '' : `${typeof entry.value} ${entry.value}`}
              label={entry.label}
              value={entry.value}
              testID={entry.testID}
              color={entry.color}
              style={StyleSheet.flatten(itemStyle)}
            />
          ))}
        </Picker>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: theme.colors.lightGray,
    borderRadius: 2,
    backgroundColor: theme.colors.white,
  },
  disabled: { opacity: 0.5 },
  image: { width: 32, height: 32, marginStart: 8 },
  holder: { flex: 1 },
  picker: { height: 50 },
});
