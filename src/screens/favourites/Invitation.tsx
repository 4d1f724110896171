import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '#/components/atoms/Button';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

const { colors } = theme;

interface Props {
  title: string;
  text: string;
  button: ButtonProps;
  children?: ReactNode;
}

/** Stands in the list's place: a heart, why there is nothing, and what to do about it. */
export const Invitation = ({ title, text, button, children }: Props) => (
  <View style={styles.page}>
    <Icon
      name="legacy-favourite"
      size={128}
      color={colors.silver}
      style={styles.heart}
      {...AutomationUtils.testProps('icoEmptyFavouritesIcon')}
    />
    <Text type="large" textType="bold" accessibilityRole="header" style={styles.words}>
      {title}
    </Text>
    <Text type="regular" style={[styles.words, styles.text]}>
      {text}
    </Text>
    <Button {...button} textType="bold" containerStyle={theme.form.button} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: '5.5%',
    backgroundColor: colors.white,
  },
  heart: { alignSelf: 'center', marginBottom: 16 },
  words: { textAlign: 'center' },
  text: { marginBottom: 16, color: colors.mediumGray },
});
