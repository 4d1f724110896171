import { StyleSheet, View } from 'react-native';
import { EmailField } from '#/components/account/EmailField';
import { FullNameField } from '#/components/account/FullNameField';
import { MobileNumberField } from '#/components/account/MobileNumberField';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Spinner } from '#/components/atoms/Spinner';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { FormButton } from '#/components/forms/FormButton';
import { FormDropdown } from '#/components/forms/FormDropdown';
import { FormField } from '#/components/forms/FormField';
import { FormRadioGroup } from '#/components/forms/FormRadioGroup';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { useFieldChain } from '#/components/forms/useFieldChain';
import { useSpoken } from '#/components/hooks/useSpoken';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { orderLook } from '../orderLook';
import { FeedbackExperience } from './feedbackRules';
import { type FeedbackHost, useFeedbackForm } from './useFeedbackForm';

const { colors } = theme;

export function FeedbackForm(host: FeedbackHost) {
  const { t } = useTranslation('myAccount');
  const { choices, locale } = host;
  const { form, showSuccessMessage, isNameFixed, asksAboutVisit, asksForStore } = useFeedbackForm(host);
  const chain = useFieldChain([
    !isNameFixed && 'fullName',
    'email',
    'mobileNumber',
    asksAboutVisit && 'city',
    asksAboutVisit && 'torvaneRewardNumber',
    'feedback',
  ] as const);
  const field = (name: Parameters<typeof chain.link>[0]) => ({ ...chain.link(name), formProps: form });
  const topic = (label: string, placeholder: string) => (
    <FormField label={label}>
      <FormDropdown
        name="queries"
        formProps={form}
        placeholder={placeholder}
        options={choices.feedbackType.map(({ toDropdownOption }) => toDropdownOption)}
        // The store belongs to the topic that asked for it.
        onChange={(code) => {
          if (code !== form.values.queries) form.setFieldValue('storeName', '');
        }}
      />
    </FormField>
  );

  return (
    <>
      <View>
        <Title type="small" role="heading" style={styles.title}>
          {t('writeToUs')}
        </Title>
        <Text isMuted>{t('weWouldLoveToHearSuggestionsAndComments')}</Text>
      </View>
      <Divider />
      {showSuccessMessage && <Sent />}
      <FormField label={t('yourFeedbackIsAboutOur')}>
        <FormRadioGroup
          name="experience"
          formProps={form}
          containerStyle={styles.experiences}
          options={[
            { value: FeedbackExperience.ONLINE, label: t('onlineExperience') },
            { value: FeedbackExperience.INSTORE, label: t('inStoreExperience') },
          ]}
        />
      </FormField>
      <FullNameField {...field('fullName')} placeholder={t('enterYourFullName')} isDisabled={isNameFixed} />
      <EmailField {...field('email')} placeholder={t('yourEmailAddress')} />
      <MobileNumberField {...field('mobileNumber')} locale={locale} />
      {locale.isRegionGCC && topic(t('whatCanWeHelpYouWith'), t('pleaseSelectTopic'))}
      {asksAboutVisit && (
        <>
          <FormField label={t('city')}>
            <FormTextInput {...field('city')} placeholder={t('enterYourCity')} />
          </FormField>
          <FormField label={t('torvaneRewardsNumber(optional)')}>
            <FormTextInput
              {...field('torvaneRewardNumber')}
              inputType="number"
              placeholder={t('enterYourTorvaneRewardsNumber')}
            />
          </FormField>
          {topic(t('yourQueryRelatesTo'), t('selectAReason'))}
        </>
      )}
      {asksForStore && (
        <FormField label={t('selectYourStore')}>
          <FormDropdown
            name="storeName"
            formProps={form}
            placeholder={t('selectYourStore')}
            options={choices.store.map(({ toDropdownOption }) => toDropdownOption)}
          />
        </FormField>
      )}
      <FormField label={t('feedback')}>
        <FormTextInput
          {...field('feedback')}
          multiline
          returnKeyType="default"
          autoCapitalize="sentences"
          placeholder={t(locale.isRegionGCC ? 'enterYourCommentsHere' : 'enterYourFeedbackHere')}
          style={styles.message}
        />
      </FormField>
      <View>
        <FormButton
          title={t('sendYourFeedback')}
          isSubmitting={form.isSubmitting}
          onPress={form.handleSubmit}
        />
        {form.isSubmitting && <Spinner style={styles.progress} />}
      </View>
    </>
  );
}

function Sent() {
  const title = I18nService.t('myAccount:yourFeedbackHasBeenSubmitted');
  const thanks = I18nService.t('myAccount:thankYouWeAppreciateIt');
  useSpoken(title, thanks);
  return (
    <View style={styles.sent} role="alert">
      <Icon name="tick" size={40} color={colors.jade} />
      <View style={orderLook.fill}>
        <Text textType="bold" style={styles.jade}>
          {title}
        </Text>
        <Text style={styles.thanks}>{thanks}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 28, lineHeight: 40, color: colors.black },
  experiences: { flexDirection: 'column' },
  message: { height: 200, paddingVertical: 10, textAlignVertical: 'top' },
  progress: { position: 'absolute', end: 16, top: 0, bottom: 0 },
  sent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 70,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.jade,
    backgroundColor: colors.ice,
  },
  jade: { color: colors.jade },
  thanks: { color: colors.boringGreen },
});
