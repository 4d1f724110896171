import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { Label } from '../atoms/Label';
import { LinkState } from './LinkState';
import { StageProgressIndicator } from './StageProgressIndicator';

const { jade: done, lightGrayTwo: open } = theme.colors;

interface Props {
  state: LinkState;
  initialStatusLabel?: string;
  finalStatusLabel?: string;
}

/** Two labelled stages that turn green as they are reached. */
export function LoyaltyLinkStatus({ state, initialStatusLabel, finalStatusLabel }: Props) {
  const isKnown = Object.values(LinkState).includes(state);
  const isFinal = state === LinkState.final;
  const isFirstReached = isFinal || state === LinkState.intermediate;
  const first = isKnown ? done : open;
  const second = isFirstReached ? done : open;
  const stage = (color: string, isReached: boolean) => (
    <StageProgressIndicator
      color={color}
      isEnd={isReached}
      image={isReached ? Images.progressCheckMark : undefined}
    />
  );
  const label = (text: string | undefined, color: string, id: string) => (
    <Label
      type="regular"
      textType="bold"
      numberOfLines={2}
      maxFontSizeMultiplier={1}
      style={[styles.label, { color }]}
      {...AutomationUtils.testProps(id)}
    >
      {text}
    </Label>
  );
  const end = isFinal ? done : open;
  return (
    <View style={styles.row}>
      {stage(first, isFirstReached)}
      {label(initialStatusLabel, first, 'lblVerify')}
      {stage(second, isFinal)}
      {label(finalStatusLabel, second, 'lblConfirmation')}
      <View style={[styles.end, { backgroundColor: end, borderColor: end }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 16 },
  label: {
    // Each word stays whole, a longer text takes two lines; the three lines share what is left.
    flexGrow: 1,
    maxWidth: 96,
    marginHorizontal: 8,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  end: { flexGrow: 0.6, flexShrink: 1, width: 56, height: 2, borderWidth: StyleSheet.hairlineWidth },
});
