import { Fragment } from 'react';
import { View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { TitledRule } from '#/components/molecules/TitledRule';
import { useTranslation } from '#/i18n/useTranslation';
import type { Loyalty } from '#/models/Loyalty';
import { StringUtils } from '#/utils/StringUtils';
import { Copy } from '../Copy';
import type { LoyaltySource } from '../flow/LoyaltySource';
import type { LoyaltyFlow } from '../flow/useLoyaltyFlow';
import { loyaltyLook } from '../loyaltyLook';
import { getErrorDetails } from './getErrorDetails';

interface Props {
  loyalty?: Loyalty;
  /** The programme's refusal; it counts before the record. */
  error?: string;
  flow: LoyaltyFlow;
  onTryAnother?(source: LoyaltySource): void;
}

export function LoyaltyError({ loyalty, error, flow, onTryAnother }: Props) {
  const { t } = useTranslation('myAccount');
  const { texts, buttons } = getErrorDetails(loyalty, error);
  const phoneNumber = StringUtils.getLTRUnicodeEmbededText(loyalty?.mobileNumber ?? '');

  function press(source: LoyaltySource): void {
    if (source === 'createAccount') flow.createAccount();
    else if (source === 'tryAnotherCard' || source === 'tryAnotherNumber') onTryAnother?.(source);
    else flow.press(source);
  }

  return (
    <>
      <View style={loyaltyLook.lines}>
        <Copy look="title" testId="txtLoyaltyErrorTitle">
          {t(`${texts}Title`, { phoneNumber })}
        </Copy>
        <Copy testId="txtLoyaltyErrorDescription">{t(`${texts}Description`)}</Copy>
      </View>
      {buttons.map(({ title, source }, index) => (
        <Fragment key={source}>
          {index === 2 && <TitledRule title={t('common:or')} />}
          <AccountButton
            type={index === 0 ? 'filled' : 'ghost'}
            title={t(title)}
            onPress={() => press(source)}
            testIdButton={`btn${index + 1}TestId`}
            testIdTitle={index === 1 ? 'btn2TestIdTitle' : `btn${index + 1}TestId`}
          />
        </Fragment>
      ))}
    </>
  );
}
