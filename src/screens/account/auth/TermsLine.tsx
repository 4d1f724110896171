import { LinkLine } from '#/components/account/LinkLine';
import { useTranslation } from '#/i18n/useTranslation';
import { NavigationUtils } from '#/links/NavigationUtils';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';

/** Says what the shopper agrees to, and leads to it. */
export function TermsLine({ text }: { text: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const title = t('termsAndConditions');
  const data = NavigationUtils.createStaticNavigationNode('/termsandconditions', title);
  return (
    <LinkLine
      text={text}
      testId="txtAgreement"
      title={title}
      onPress={() => navigation.push(RouteNames.myAccountWebViewAuth, { data })}
      testIdButton="btnTermsAndConditions"
    />
  );
}
