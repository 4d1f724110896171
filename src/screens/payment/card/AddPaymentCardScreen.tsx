import { useState } from 'react';
import { BackToolbar } from '#/components/page/BackToolbar';
import { FormPage } from '#/components/page/FormPage';
import type { XmlRecord } from '#/features/payment/gateway/readXml';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { AddCardForm } from './AddCardForm';
import { type AddPaymentCardParams, useAddPaymentCard } from './useAddPaymentCard';

/** A new card, for the account or for the payment step. */
export function AddPaymentCardScreen({ route }: ScreenProps<AddPaymentCardParams<XmlRecord>>) {
  const [isLoading, setLoading] = useState(false);
  const leadOn = useAddPaymentCard(route.params);
  const title = I18nService.t('screenTitle:addNewCard');
  return (
    <FormPage header={<BackToolbar title={title} />} isChanging={isLoading}>
      <AddCardForm
        isFromCheckOut={route.params.isFromCheckOut}
        onLoading={setLoading}
        onSubmitSuccess={leadOn}
      />
    </FormPage>
  );
}
