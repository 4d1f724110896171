import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { Label } from '../atoms/Label';
import { getPasswordStrength } from './passwordStrength';

const { emerald, casablanca, paleGray } = theme.colors;
const verdicts = ['notEligible', 'veryWeak', 'weak', 'medium', 'good', 'strong'] as const;

export function PasswordStrengthIndicator({ text }: { text?: string }) {
  const { t } = useTranslation();
  const score = getPasswordStrength(text ?? '');
  const color = score >= 3 ? emerald : casablanca;
  return (
    <View style={styles.row}>
      {!!text &&
        [1, 2, 3, 4, 5].map((bar) => (
          <View key={bar} style={[styles.bar, score >= bar && { backgroundColor: color }]} />
        ))}
      <Label type="regular" style={[styles.verdict, { color }]}>
        {text ? t(verdicts[score]) : ' '}
      </Label>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 4 },
  bar: { width: 40, height: 3, backgroundColor: paleGray },
  verdict: { flexShrink: 1, marginStart: 4 },
});
