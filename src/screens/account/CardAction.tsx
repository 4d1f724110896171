import { StyleSheet } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import type { ButtonProps } from '#/components/atoms/Button';
import { theme } from '#/theme/theme';

interface Props extends Pick<ButtonProps, 'title' | 'onPress' | 'testIdButton'> {
  hasRuleBefore?: boolean;
}

/** One of the buttons that share the foot of a card. */
export const CardAction = ({ hasRuleBefore, ...button }: Props) => (
  <AccountButton
    type="link"
    hitSlop={0}
    touchableStyle={[styles.action, hasRuleBefore && styles.rule]}
    {...button}
  />
);

const styles = StyleSheet.create({
  action: { flex: 1, minHeight: 46, justifyContent: 'center' },
  rule: { borderStartWidth: 1, borderColor: theme.colors.lightGray },
});
