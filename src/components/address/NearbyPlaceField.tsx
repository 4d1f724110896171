import { useState } from 'react';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { FormField } from '../forms/FormField';
import { FormTextInput, type FormTextInputProps } from '../forms/FormTextInput';
import { CvvImageModel } from '../payment/CvvImageModel';
import { AddressUtils } from './AddressUtils';

/** The building's number in the country's addressing scheme, and the picture that shows where to find it. */
export function NearbyPlaceField({ locale, ...input }: FormTextInputProps & { locale: Locale }) {
  const { t } = useTranslation('myAccount');
  const [isHelpShown, setHelpShown] = useState(false);
  const picture = AddressUtils.getToolTipImage();
  return (
    <FormField
      label={t('nearbyPlace')}
      isOptional
      helpText={t('nearbyPlaceHelpText')}
      helpTextPosition="bottom"
      showToolTip={AddressUtils.shouldShowNearbyPlaceToolTop()}
      onTooltipPress={() => setHelpShown(true)}
    >
      <FormTextInput
        inputType={locale.nearbyPlaceInputType}
        placeholder={t('nearbyPlacePlaceholder')}
        {...input}
      />
      {picture !== '' && (
        <CvvImageModel
          source={picture}
          name={t('nearbyPlace')}
          isVisible={isHelpShown}
          isClosed={() => setHelpShown(false)}
          modalHeight={theme.viewport.height * (PlatformUtils.isIOS() ? 0.25 : 0.35)}
          testId="modToolTipImageModal"
        />
      )}
    </FormField>
  );
}
