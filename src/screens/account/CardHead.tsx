import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { DefaultBadge } from '#/components/address/DefaultBadge';
import { I18nService } from '#/i18n/I18nService';
import { theme } from '#/theme/theme';

interface Props {
  children: ReactNode;
  isDefault: boolean;
  defaultText?: string;
  onMakeDefault(): void;
}

/** The first line of a saved address or card: its name, and that it is the default one or can become it. */
export const CardHead = ({ children, isDefault, defaultText, onMakeDefault }: Props) => (
  <View style={styles.head}>
    <View style={styles.name}>{children}</View>
    {isDefault ? (
      <DefaultBadge text={defaultText} />
    ) : (
      <AccountButton
        type="link"
        maxFontSizeMultiplier={theme.viewport.barLetterScale}
        title={I18nService.t('common:setAsDefault')}
        onPress={onMakeDefault}
        testIdButton="btnSetAsDefault"
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 38, marginTop: -6 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
