import { StyleSheet } from 'react-native';
import { FormButton } from '#/components/forms/FormButton';
import { FormField } from '#/components/forms/FormField';
import { FormTextInput } from '#/components/forms/FormTextInput';
import { ReviewUtils } from '#/components/reviews/ReviewUtils';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import type { useReviewForm } from './useReviewForm';

export function ProductReviewForm({ form }: { form: ReturnType<typeof useReviewForm> }) {
  const { t } = useTranslation('discovery');
  const prose = { formProps: form, autoCapitalize: 'sentences', autoCorrect: true } as const;
  return (
    <>
      <FormField label={t('reviewCommentLabel')}>
        <FormTextInput name="comment" {...prose} multiline style={styles.comment} />
      </FormField>
      <FormField label={t('reviewHeadlineLabel')}>
        <FormTextInput name="headline" {...prose} />
      </FormField>
      <FormButton
        title={t('common:save')}
        isSubmitting={form.isSubmitting}
        touchableStyle={styles.below}
        containerStyle={[styles.save, { backgroundColor: ReviewUtils.buttonTextColor() }]}
        onPress={form.handleSubmit}
      />
    </>
  );
}

const styles = StyleSheet.create({
  comment: { height: 136, paddingVertical: 10, textAlignVertical: 'top' },
  below: { marginTop: theme.viewport.height * 0.15 },
  save: { minHeight: 48, paddingVertical: 0 },
});
