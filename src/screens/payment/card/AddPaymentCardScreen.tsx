import { useState } from 'react';
import { FormPage } from '#/components/forms/FormPage';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import type { XmlRecord } from '#/features/payment/gateway/readXml';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { AddCardForm } from './AddCardForm';
import { type AddPaymentCardParams, useAddPaymentCard } from './useAddPaymentCard';

/** A new card, for the account or for the payment step. */
export function AddPaymentCardScreen({ navigation, route }: ScreenProps<AddPaymentCardParams<XmlRecord>>) {
  const [isLoading, setLoading] = useState(false);
  const leadOn = useAddPaymentCard(route.params);
  const title = I18nService.t('screenTitle:addNewCard');
  return (
    <FormPage
      header={<NavToolbar displayBackArrow title={title} onBackPress={navigation.goBack} />}
      isLoading={isLoading}
    >
      <AddCardForm
        isFromCheckOut={route.params.isFromCheckOut}
        onLoading={setLoading}
        onSubmitSuccess={leadOn}
      />
    </FormPage>
  );
}
