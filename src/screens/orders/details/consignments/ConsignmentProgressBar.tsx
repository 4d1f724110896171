import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Label } from '#/components/atoms/Label';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';
import { orderLook } from '../../orderLook';
import { ConsignmentStatusDisplayState, ConsignmentUtils, type Progress } from './ConsignmentUtils';

const { colors } = theme;
const { done, next, later } = ConsignmentStatusDisplayState;

interface Props {
  progress: Progress;
  totalStatuses: readonly Progress[];
}

const nameOf = (step: Progress) => I18nService.find(`myAccount:${step.toLowerCase()}`) ?? '';

export function ConsignmentProgressBar({ progress, totalStatuses }: Props) {
  const reached = totalStatuses.indexOf(progress);
  const following = totalStatuses[reached + 1];
  const told = [
    reached >= 0 && nameOf(progress),
    following && I18nService.t('myAccount:nextStep', { step: nameOf(following) }),
  ];
  return (
    <View style={styles.bar} accessible accessibilityLabel={told.filter(Boolean).join(', ')}>
      {totalStatuses.map((step, place) => (
        <ConsignmentState
          key={step}
          value={step}
          state={ConsignmentUtils.displayState(place, progress, totalStatuses)}
        />
      ))}
    </View>
  );
}

const ConsignmentState = ({ value, state }: { value: Progress; state: number }) => (
  <View style={[styles.step, state === done && styles.done, state === later && styles.later]}>
    {state === done && <Icon name="check" size={12} color={colors.white} />}
    {state === next && <Icon name="three-dots" size={12} color={colors.jaguar} />}
    <Label
      textType={state === next ? 'bold' : 'normal'}
      maxFontSizeMultiplier={theme.viewport.isTight ? 1 : 1.3}
      style={[styles.name, state === done && styles.white, state === later && orderLook.grey]}
    >
      {nameOf(value)}
    </Label>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', minHeight: 34, gap: 1 },
  // The shares are of the room that the names leave, so that none is broken.
  step: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 4,
    backgroundColor: colors.snow,
  },
  done: { backgroundColor: colors.green },
  later: { flexGrow: 0.6 },
  name: { flexShrink: 1, fontSize: 11, textAlign: 'center' },
  white: { color: colors.white },
});
