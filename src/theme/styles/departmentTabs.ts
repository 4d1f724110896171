import type { TextStyle, ViewStyle } from 'react-native';

const underlinedTitle = (fontSize: number): TextStyle => ({
  padding: 4,
  fontSize,
  color: '#242428',
  textAlign: 'center',
  marginHorizontal: 12,
  marginBottom: 4,
});

const titles = {
  titleEnSelected: underlinedTitle(14),
  titleArSelected: underlinedTitle(12),
  titleEnUnSelected: { color: '#5D5E5C' } as TextStyle,
  titleArUnSelected: { color: '#5D5E5C' } as TextStyle,
};

const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };

const both = (selected: ViewStyle, unselected: ViewStyle) => ({
  deptMenuItemSelectediOS: selected,
  deptMenuItemSelectedAndroid: selected,
  deptMenuItemUnSelectediOS: unselected,
  deptMenuItemUnSelectedAndroid: unselected,
});

const wideContainers = {
  deptDivideriOS: { borderBottomWidth: 1, borderBottomColor: '#FFFFFF', marginBottom: 3 },
  deptDividerAndroid: { borderBottomWidth: 1, borderBottomColor: '#FFFFFF', marginBottom: 2 },
  deptCarouselContaineriOS: { flexGrow: 1, paddingHorizontal: 20 },
  deptCarouselContainerAndroid: { flexGrow: 1, paddingHorizontal: 16 },
};

const underline: ViewStyle = { borderBottomWidth: 1, borderBottomColor: '#ECEDEB' };

export const underlinedTabs = {
  ...titles,
  deptDivideriOS: underline,
  deptDividerAndroid: underline,
  deptCarouselContaineriOS: {},
  deptCarouselContainerAndroid: {},
  ...both(
    {
      flex: 1,
      marginStart: 4,
      height: 2,
      width: '100%',
      borderBottomWidth: 2,
      borderBottomColor: '#242428',
    },
    { marginStart: 4, ...centred, width: '100%' },
  ),
  renderDeptSeparator: true,
  hasDynamicDeptWidth: false,
  boxedStyle: false,
};

/** Tabs side by side, the chosen one marked by a line above it. */
export const toplinedTabs = (line: string) => ({
  ...titles,
  deptDivideriOS: {},
  deptDividerAndroid: {},
  deptCarouselContaineriOS: {},
  deptCarouselContainerAndroid: {},
  ...both(
    { flex: 1, paddingVertical: 4, paddingHorizontal: 8, borderTopWidth: 2, borderTopColor: line },
    {
      paddingVertical: 4,
      paddingHorizontal: 8,
      ...centred,
      backgroundColor: '#FAFAFA',
      borderColor: '#ECEDEB',
    },
  ),
  renderDeptSeparator: false,
  hasDynamicDeptWidth: true,
  boxedStyle: false,
});

const pillTitle: TextStyle = {
  paddingVertical: 4,
  fontSize: 12,
  color: '#FFFFFF',
  textAlign: 'center',
  marginHorizontal: 20,
};
const pillShadow: ViewStyle = {
  shadowColor: '#929391',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.2,
  shadowRadius: 1.41,
  elevation: 2,
};
const pill: ViewStyle = {
  height: 36,
  ...centred,
  borderRadius: 50,
  borderWidth: 1,
  paddingVertical: 4,
  paddingHorizontal: 4,
};
const selectedPill: ViewStyle = {
  flex: 1,
  marginStart: 4,
  ...pill,
  backgroundColor: '#8eab90',
  borderColor: '#6d9470',
};
/** Elphin wears Nimbra's theme, whose green is no colour of its own. */
export const elphinPill: ViewStyle = { backgroundColor: '#cf6880', borderColor: '#c2435f' };
const unselectedPill: ViewStyle = { ...pill, backgroundColor: '#FFFFFF', borderColor: '#c8c9c6' };

export const pillTabs = {
  titleEnSelected: pillTitle,
  titleArSelected: pillTitle,
  titleEnUnSelected: { color: '#242428' },
  titleArUnSelected: { color: '#242428' },
  ...wideContainers,
  deptMenuItemSelectediOS: { ...selectedPill, ...pillShadow },
  deptMenuItemSelectedAndroid: selectedPill,
  deptMenuItemUnSelectediOS: { ...unselectedPill, ...pillShadow },
  deptMenuItemUnSelectedAndroid: unselectedPill,
  renderDeptSeparator: true,
  hasDynamicDeptWidth: false,
  boxedStyle: false,
};

const boxTitle: TextStyle = { color: '#000000', fontFamily: 'Lato-Bold' };

export const boxedTabs = {
  titleEnSelected: { ...underlinedTitle(14), ...boxTitle },
  titleArSelected: { ...underlinedTitle(12), ...boxTitle },
  titleEnUnSelected: boxTitle,
  titleArUnSelected: boxTitle,
  ...wideContainers,
  ...both(
    {
      flex: 1,
      height: 40,
      backgroundColor: '#ffffff',
      borderRadius: 2,
      borderWidth: 2,
      borderColor: '#303ab2',
      paddingVertical: 4,
      paddingHorizontal: 4,
    },
    {
      height: 40,
      backgroundColor: '#ffffff',
      borderRadius: 2,
      borderWidth: 1,
      borderColor: '#d6d8f0',
      paddingVertical: 5,
      paddingHorizontal: 4,
    },
  ),
  renderDeptSeparator: true,
  hasDynamicDeptWidth: true,
  boxedStyle: true,
};
