import { render, screen } from '@testing-library/react-native';
import { InstallmentDetail } from '#/features/payment/models/InstallmentDetail';
import { I18nService } from '#/i18n/I18nService';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { InstallmentPlanList } from './InstallmentPlanList';

beforeAll(() => I18nService.init());

const [inFull, plan] = [{}, { planCode: 'DUNES-3', installmentsNo: 3 }];

test.each([
  ['untapped, paying in full', [inFull, plan], undefined, [true, false]],
  ['untapped, no plan', [plan], undefined, [false]],
  ['a tapped plan', [inFull, plan], plan.planCode, [false, true]],
])('what is framed as chosen is what the order will carry: %s', (_, plans, planCode, framed) => {
  const details = ObjectMapper.deserialize(InstallmentDetail, { plans });
  render(<InstallmentPlanList currency="AED" onChoose={() => undefined} {...{ details, planCode }} />);
  const rows = screen.getAllByTestId(/^toInstallmentPlan_/);
  expect(rows.map(({ props }) => props.accessibilityState.selected)).toEqual(framed);
});
