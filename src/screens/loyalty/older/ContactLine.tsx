import { LinkLine } from '#/components/account/LinkLine';
import { useTranslation } from '#/i18n/useTranslation';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { openContactPage } from '../openContactPage';

export function ContactLine({ text, testId }: { text?: string; testId: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <LinkLine
      text={text ?? t('needHelp')}
      testId={testId}
      title={t('myAccount:contactUs')}
      onPress={() => openContactPage(navigation)}
      testIdButton="btnContactUs"
      testIdTitle="txtContactUs"
    />
  );
}
