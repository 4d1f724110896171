import { LinkLine } from '#/components/account/LinkLine';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { openHelpCentre } from '../openHelpCentre';

export function HelpCentreLine() {
  const { t } = useTranslation('myAccount');
  const navigation = useAppNavigation();
  return (
    <LinkLine
      text={t('forMoreInfo')}
      testId="txtInformationText"
      title={t('helpCentre')}
      testIdTitle="txtHelpCentre"
      onPress={() => openHelpCentre(navigation)}
    />
  );
}
