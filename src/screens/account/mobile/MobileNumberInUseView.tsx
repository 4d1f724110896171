import { AlertHelper } from '#/alerts/AlertHelper';
import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { OtpStatus } from '#/api/OtpStatus';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { NumberChoice } from '#/components/mobileNumber/NumberChoice';
import { type OtpAnswer, profileUpdatedKey } from '#/components/mobileNumber/OtpAnswer';
import { profileTurns } from '#/features/user/profileTurns';
import { useTranslation } from '#/i18n/useTranslation';

interface Props {
  /** With its dialling code. */
  number: string;
  dismissScreen(): void;
  onLoading(isLoading: boolean): void;
  onUpdateMobileSuccess(): void;
}

export function MobileNumberInUseView({ number, dismissScreen, onLoading, onUpdateMobileSuccess }: Props) {
  const { t } = useTranslation();
  const update = useSingleRun(async () => {
    onLoading(true);
    const answer = await profileTurns
      .run(() => HybrisAuthenticationService.confirmDuplicateMobileNumberUpdate(number))
      .then(
        (given) => given as OtpAnswer,
        ({ message }: Error) => AlertHelper.error({ message }),
      );
    onLoading(false);
    if (!answer) return;
    onUpdateMobileSuccess();
    if (answer.status !== OtpStatus.COD_VERIFIED) return AlertHelper.error({ message: t('genericError') });
    AlertHelper.success({ message: t(profileUpdatedKey(answer)) });
    dismissScreen();
  });
  return (
    <NumberChoice
      text={t('myAccount:mobileNumberAlreadyInUse')}
      number={number}
      first={{ title: t('updateMyMobileNumber'), onPress: update.run }}
      second={{ title: t('cancel'), onPress: dismissScreen }}
    />
  );
}
