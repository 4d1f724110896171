import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** For a control that may draw nothing, and so cannot be wrapped. */
export const { spaced } = StyleSheet.create({ spaced: { marginTop: 16 } });

/** Each control keeps clear of the one above it, so that one that is left out leaves no gap. */
export const Spaced = ({ children }: { children: ReactNode }) => <View style={spaced}>{children}</View>;
