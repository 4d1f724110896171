import type { ViewStyle } from 'react-native';
import { platformOS } from '../device/platformOS';

/** A browser knows no elevation: this is its look, lying over what follows. */
export const raised = (elevation: number): ViewStyle =>
  platformOS() === 'ios'
    ? {}
    : { boxShadow: `0 ${elevation / 6}px ${elevation / 1.5}px rgba(0, 0, 0, 0.14)`, zIndex: 1 };
