import { Platform } from 'react-native';
import { platformOS } from '../device/platformOS';
import { buildSettings } from '../settings/buildSettings';

interface TestProps {
  readonly testID?: string;
  readonly accessibilityLabel?: string;
  readonly accessible?: boolean;
}

/**
 * Some automation looks for identifiers among the labels, which a screen reader reads out in place of the words:
 * nothing for a shopper's app.
 */
const areLabelsSearched = Platform.OS !== 'web' && buildSettings.SCHEME === 'debug';

/** The properties by which automation finds an element: its `testID`, on Android the view's resource id. */
export const AutomationUtils = {
  testProps: (id: string): TestProps =>
    areLabelsSearched && platformOS() === 'android'
      ? { accessibilityLabel: id, accessible: true }
      : { testID: id },
  testPropsCarousal: (id: string): TestProps => ({
    testID: id,
    ...(areLabelsSearched && { accessibilityLabel: id, accessible: true }),
  }),
};
