import { View } from 'react-native';
import { object, string } from 'yup';
import { DateUtil } from '#/i18n/DateUtil';
import { I18nService } from '#/i18n/I18nService';
import { showDialog } from '#/platform/views/dialog';
import { emailRule } from '../account/emailRule';
import { fullNameRule } from '../account/fullNameRule';
import { type StoryGroup, StoryHeading } from '../stories/StoryGroup';
import { FormButton } from './FormButton';
import { FormCheckbox } from './FormCheckbox';
import { FormDropdown } from './FormDropdown';
import { FormField } from './FormField';
import { FormRadioGroup } from './FormRadioGroup';
import { FormTextInput } from './FormTextInput';
import { FormUtils } from './FormUtils';
import { useForm } from './useForm';

const { t } = I18nService;

const schema = () =>
  object({
    fullName: fullNameRule(),
    email: emailRule(),
    password: string().min(6, t('myAccount:passwordTooShort')),
    mobile: string().required(t('common:validateNumber')),
    month: string().required(t('common:validDate')),
    day: string().required(t('common:validDate')),
    gender: string().required(t('myAccount:errorGender')),
  });

const initialValues = {
  fullName: '',
  email: '',
  password: '',
  mobile: '',
  giftCard: '',
  month: '',
  day: '',
  gender: '',
  isSubscribed: false,
};

const send = () =>
  new Promise<void>((resolve) => {
    setTimeout(() => {
      showDialog('Sent');
      resolve();
    }, 1000);
  });

function SampleForm() {
  const form = useForm({ initialValues, validate: FormUtils.validate(schema), onSubmit: send });
  const field = (name: keyof typeof initialValues) => ({ name, formProps: form });
  const gap = { marginBottom: 12 };
  return (
    <>
      <FormField label={t('myAccount:fullName')} containerStyle={gap}>
        <FormTextInput {...field('fullName')} placeholder={t('myAccount:namePlaceholder')} />
      </FormField>
      <FormField label={t('common:email')} containerStyle={gap}>
        <FormTextInput {...field('email')} inputType="email" placeholder={t('myAccount:enterEmail')} />
      </FormField>
      <FormField
        label={t('myAccount:password')}
        helpText={t('myAccount:minLengthPasswordMessage')}
        helpTextPosition="bottom"
        containerStyle={gap}
      >
        <FormTextInput
          {...field('password')}
          inputType="password"
          placeholder={t('myAccount:enterPassword')}
        />
      </FormField>
      <FormField label={t('myAccount:mobileNumber')} containerStyle={gap}>
        <FormTextInput
          {...field('mobile')}
          inputType="phone"
          inputPrefixText="+971"
          placeholder="501234567"
        />
      </FormField>
      <FormField label={t('checkOut:giftCardNumber')} isOptional showToolTip containerStyle={gap}>
        <FormTextInput {...field('giftCard')} inputType="grouped-number" />
      </FormField>
      <FormField label={t('common:dateOfBirth')} containerStyle={gap}>
        <FormDropdown
          {...field('month')}
          options={DateUtil.getMonthOptions()}
          placeholder={t('common:month')}
          onChange={() => form.setFieldValue('day', '01')}
        />
        <View style={gap} />
        <FormDropdown
          {...field('day')}
          options={DateUtil.getDatesInMonthOptions(form.values.month)}
          placeholder={t('common:day')}
          isDisabled={!form.values.month}
        />
      </FormField>
      <FormField label={t('common:gender')} containerStyle={gap}>
        <FormRadioGroup
          {...field('gender')}
          options={[
            { value: 'FEMALE', label: t('common:female') },
            { value: 'MALE', label: t('common:male') },
          ]}
        />
      </FormField>
      <FormCheckbox {...field('isSubscribed')} label={t('myAccount:subscribeNewsLetter')} />
      <FormButton
        title={t('common:submit')}
        isSubmitting={form.isSubmitting}
        onPress={form.handleSubmit}
        viewClassName="checkout:ctaButton"
      />
    </>
  );
}

export const group: StoryGroup = {
  title: 'Form',
  component: FormField,
  stories: {
    Form: () => (
      <>
        <StoryHeading text="Form" />
        <SampleForm />
      </>
    ),
  },
};
