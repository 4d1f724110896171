import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { object } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { useModel } from '#/features/modelSelector';
import { ProductService } from '#/features/product/ProductService';
import { sameShopper } from '#/features/sameShopper';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { EmailField } from '../../account/EmailField';
import { emailRule } from '../../account/emailRule';
import { Text } from '../../atoms/Text';
import { FormButton } from '../../forms/FormButton';
import { FormUtils } from '../../forms/FormUtils';
import { useForm } from '../../forms/useForm';
import { failureText } from '../../hooks/failureText';
import { NotifiedAddress } from './NotifiedAddress';

const { t } = I18nService;

interface Props {
  /** Of the colour or size that is sold out. */
  productID: string;
  /** Told before the request. */
  onNotifySubmit?: (email: string) => void;
  /** With it the caller confirms; without it the form does, in its own place. */
  isShowSuccessToast?: (email: string) => void;
  /** Whether the field has its label. */
  isShowNotifyMessage?: boolean;
}

const formSchema = () => object({ notifyEmail: emailRule() });

/** Why the address was not taken; nothing when it was. */
const subscribe = (productId: string, notifyEmail: string): Promise<string | undefined> =>
  ProductService.setOutOfStockNotify({ productId, notifyEmail }).then(
    ({ status }) => (status === 'SUCCESS' ? undefined : t('common:genericError')),
    failureText,
  );

/** Takes the address to write to when a product is back in stock. */
export function NotifyMeForm({
  productID,
  onNotifySubmit,
  isShowSuccessToast,
  isShowNotifyMessage = true,
}: Props) {
  const profile = useModel(UserSelector.getUserProfile);
  const [subscribed, setSubscribed] = useState<{ readonly to: string; readonly email: string }>();
  const form = useForm({
    initialValues: { notifyEmail: profile?.displayUid ?? '' },
    validate: FormUtils.validate(formSchema),
    async onSubmit({ notifyEmail }) {
      const isHere = sameShopper();
      onNotifySubmit?.(notifyEmail);
      const refusal = await subscribe(productID, notifyEmail);
      if (!isHere()) return;
      if (refusal) AlertHelper.error({ title: refusal });
      else if (isShowSuccessToast) isShowSuccessToast(notifyEmail);
      else setSubscribed({ to: productID, email: notifyEmail });
    },
  });

  return (
    <View style={styles.form}>
      {subscribed?.to === productID ? (
        <>
          <Text type="small" textType="medium" {...AutomationUtils.testProps('txtNotifyMe')}>
            {t('discovery:stockBack')}
          </Text>
          <NotifiedAddress email={subscribed.email} />
        </>
      ) : (
        <>
          <EmailField
            name="notifyEmail"
            formProps={form}
            label={isShowNotifyMessage ? t('discovery:notifyWhenAvailable') : ''}
            placeholder={t('discovery:enterEmail')}
          />
          <FormButton
            title={t('discovery:notifyMe')}
            isSubmitting={form.isSubmitting}
            onPress={form.handleSubmit}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });
