import { initialWindowMetrics } from 'react-native-safe-area-context';

const heights = { WithNotch: 44, WithoutNotch: 24 };

/** Without a notch the system keeps 20 to 28 points for its bar. */
const hasNotch = (initialWindowMetrics?.insets.top ?? 0) > 28;

export const getStatusBarHeight = (): number => (hasNotch ? heights.WithNotch : heights.WithoutNotch);
