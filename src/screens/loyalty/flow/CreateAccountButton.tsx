import { AccountButton } from '#/components/account/AccountButton';
import { useTranslation } from '#/i18n/useTranslation';

interface Props {
  /** Beside the offer to claim an account it is the second choice. */
  isSecond?: boolean;
  onPress(): void;
}

export function CreateAccountButton({ isSecond, onPress }: Props) {
  const { t } = useTranslation('myAccount');
  return (
    <AccountButton
      type={isSecond ? 'ghost' : 'filled'}
      title={t(isSecond ? 'createVeloraAccountInClaim' : 'createAVeloraAccount')}
      onPress={onPress}
      testIdButton="btnCreateVeloraAccountNew"
      testIdTitle="txtCreateVeloraAccountNew"
    />
  );
}
