import { StyleSheet } from 'react-native';
import { AddressLines } from '#/components/address/AddressLines';
import { Text } from '#/components/atoms/Text';
import { useLocale } from '#/i18n/useLocale';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { AccountCard } from '../AccountCard';
import { CardAction } from '../CardAction';
import { CardHead } from '../CardHead';

interface Props {
  name: string;
  address: string;
  phoneNumber: string;
  isDefault: boolean;
  handleDefaultButton(): void;
  handleEditButton(): void;
  handleDeleteButton(): void;
}

export function AddressBookCard({ name, address, phoneNumber, isDefault, ...on }: Props) {
  const { t } = useTranslation();
  const locale = useLocale();
  return (
    <AccountCard
      actions={
        <>
          <CardAction title={t('edit')} onPress={on.handleEditButton} testIdButton="btnEdit" />
          <CardAction
            hasRuleBefore
            title={t('delete')}
            onPress={on.handleDeleteButton}
            testIdButton="btnDelete"
          />
        </>
      }
    >
      <CardHead isDefault={isDefault} onMakeDefault={on.handleDefaultButton}>
        <Text type="regular" textType="medium" style={styles.name} {...AutomationUtils.testProps('lblName')}>
          {name}
        </Text>
      </CardHead>
      <AddressLines address={address} phoneNumber={phoneNumber} isdCode={locale.isdCode} />
    </AccountCard>
  );
}

const styles = StyleSheet.create({ name: { flexShrink: 1 } });
