import { render, screen } from '@testing-library/react-native';
import { ConsignmentProgressBar } from './ConsignmentProgressBar';
import { ConsignmentUtils } from './ConsignmentUtils';

test.each([
  ['Placed', 'Placed, next: Processing'],
  ['Delivered', 'Delivered'],
  ['Cancelled', 'next: Placed'],
] as const)('a screen reader is told how far a shipment has come: %s', (progress, told) => {
  const steps = ConsignmentUtils.totalStatusesForOrderType(false);
  render(<ConsignmentProgressBar progress={progress} totalStatuses={steps} />);
  expect(screen.getByLabelText(told)).toBeTruthy();
});
