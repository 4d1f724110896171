import { StyleSheet, TextInput, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import type { NpsSubCategories } from '#/features/order/models/Nps';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { RatingChip } from './RatingChip';
import type { Rating } from './useRating';

/** What lies behind a score: a category, a part of it, and the shopper's own words. */
export function Reasons({ rating }: { rating: Rating }) {
  const { t } = useTranslation('checkOut');
  const { range, category } = rating;
  if (!range) return null;
  return (
    <>
      <Question
        heading={range.heading}
        answers={range.categories}
        chosen={category?.code}
        onChoose={rating.chooseCategory}
      />
      {category && (
        <>
          <Question
            heading={t('npsWhatCanWeImproveAbout').replace('CATEGORYNAME', () => category.name)}
            answers={category.subcategories}
            chosen={rating.subcategory}
            onChoose={({ code }) => rating.chooseSubcategory(code)}
          />
          <TextInput
            multiline
            numberOfLines={4}
            value={rating.comment ?? ''}
            onChangeText={rating.writeComment}
            placeholder={t('npsWouldYouLikeToTellUs')}
            placeholderTextColor={theme.form.placeholderColor}
            style={[theme.form.input, theme.font.fontStyle.regular, styles.comment]}
            {...AutomationUtils.testProps('inpNpsComment')}
          />
          <AccountButton
            title={t('common:submit')}
            disabled={!rating.canSubmit}
            // The brand's colour would lie over the grey of a button that sleeps.
            {...(!rating.canSubmit && { viewClassName: undefined })}
            onPress={rating.sendRating}
            testIdButton="btnNpsSubmit"
          />
        </>
      )}
    </>
  );
}

interface QuestionProps<Answer> {
  heading: string;
  answers: readonly Answer[];
  chosen?: string;
  onChoose(answer: Answer): void;
}

function Question<Answer extends NpsSubCategories>({
  heading,
  answers,
  chosen,
  onChoose,
}: QuestionProps<Answer>) {
  if (answers.length === 0) return null;
  return (
    <>
      <Divider />
      <Text type="large" textType="bold" role="heading">
        {heading}
      </Text>
      <View style={styles.chips} role="radiogroup">
        {answers.map((answer) => (
          <RatingChip
            key={answer.code}
            title={answer.name}
            isChosen={answer.code === chosen}
            onPress={() => onChoose(answer)}
            testId={`btnNpsReason_${answer.code}`}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  comment: { height: 80, paddingVertical: 8, textAlignVertical: 'top' },
});
