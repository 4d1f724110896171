import type { ViewStyle } from 'react-native';

/** Lifts a view off the page with Android's shadow; iOS has none of the kind. */
export const raised = (elevation: number): ViewStyle => ({ elevation });
