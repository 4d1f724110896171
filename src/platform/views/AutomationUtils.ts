import { platformOS } from '../device/platformOS';

interface TestProps {
  readonly testID?: string;
  readonly accessibilityLabel?: string;
  readonly accessible?: boolean;
}

/**
 * The properties by which automation finds an element: by `testID` on iOS, by its label on Android, in the
 * browser as `data-testid` and `aria-label`. A property merged after them wins.
 */
export const AutomationUtils = {
  testProps: (id: string): TestProps =>
    platformOS() === 'ios' ? { testID: id } : { accessibilityLabel: id, accessible: true },
  testPropsCarousal: (id: string): TestProps => ({ testID: id, accessibilityLabel: id, accessible: true }),
};
