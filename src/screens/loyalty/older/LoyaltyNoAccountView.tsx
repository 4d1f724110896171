import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AccountButton } from '#/components/account/AccountButton';
import { Title } from '#/components/atoms/Title';
import type { LoyaltyAnswer } from '#/features/loyalty/LoyaltyAnswer';
import { LoyaltyService } from '#/features/loyalty/LoyaltyService';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { logger } from '#/utils/logger';
import { Copy } from '../Copy';
import { loyaltyLook } from '../loyaltyLook';
import { Picture } from '../Picture';
import { LinkLoyaltyForm } from './LinkLoyaltyForm';

const programmes = {
  velora: {
    name: 'Velora',
    create: 'createAFreeVeloraAccount',
    figures: [
      ['1500', 'veloraStatStores', 'txtHeading'],
      ['55', 'veloraStatBrands', 'txtStores'],
      ['15', 'veloraStatMembers', 'txtBrands'],
    ],
  },
  torvaneRewards: {
    name: 'TorvaneRewards',
    create: 'createTorvaneRewardsAccount',
    figures: [
      ['350+', 'veloraStatStores', 'txtHeading'],
      ['10', 'veloraStatMembers', 'txtStores'],
    ],
  },
} as const;

interface Props {
  locale: Locale;
  onCreateAccountPress(): void;
  onLinkAccountSuccess(answer: LoyaltyAnswer): void;
  onLinkAccountError(): void;
  onLoading(isLinking: boolean): void;
}

const { width } = theme.viewport;
const undoLink = () =>
  LoyaltyService.unlinkLoyaltyCard().catch(({ message }) =>
    logger.error('Failed to unlink Loyalty Card', message),
  );

export function LoyaltyNoAccountView({ locale, onCreateAccountPress, ...link }: Props) {
  const { t } = useTranslation('myAccount');
  const programme = locale.loyaltyProgram;
  const { name, create, figures } = programmes[programme];

  const confirm = (answer: LoyaltyAnswer) =>
    AlertHelper.showAlert(
      t(`link${name}AccountModalTitle`),
      t(`link${name}AccountModalDescription`),
      { text: t('linkAccount').toLocaleUpperCase(), onPress: () => link.onLinkAccountSuccess(answer) },
      { text: t('takeMeBack').toLocaleUpperCase(), onPress: undoLink },
    );

  return (
    <>
      <View style={styles.edgeToEdge}>
        <Picture source={Images[`${programme}Header`]} width={width} height={(width * 109) / 360} />
      </View>
      <Copy isCentered testId="txtDescription">
        {t(`${programme}Description`)}
      </Copy>
      <View style={loyaltyLook.row}>
        {figures.map(([figure, label, testId]) => (
          <View key={label} style={[loyaltyLook.fill, loyaltyLook.centered]}>
            <Title textType="bold" {...AutomationUtils.testProps(testId)}>
              {figure}
            </Title>
            <Copy look="note" isCentered testId="lblDes">
              {t(label)}
            </Copy>
          </View>
        ))}
      </View>
      <View style={loyaltyLook.lines}>
        <Copy look="title" testId="txtAccountTitle">
          {t(`link${name}AccountTitle`)}
        </Copy>
        <Copy look="note" testId="txtAccountDes">
          {t(`link${name}AccountDescription`)}
        </Copy>
      </View>
      <LinkLoyaltyForm
        locale={locale}
        onSubmitSuccess={confirm}
        onSubmitError={link.onLinkAccountError}
        onLoading={link.onLoading}
      />
      <Copy look="note" isCentered testId="txtOr">
        {t('common:or')}
      </Copy>
      <AccountButton
        type="ghost"
        title={t(create)}
        onPress={onCreateAccountPress}
        testIdButton={`btnCreate${name}Account`}
        testIdTitle={`txtCreate${name}Account`}
      />
      {locale.isRegionGCC && (
        <Copy look="note" isCentered testId="txtFooter">
          {t('linkVeloraAccountFooter')}
        </Copy>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -theme.layout.screenPadding, marginTop: -24 },
});
