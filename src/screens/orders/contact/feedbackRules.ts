import { object, string } from 'yup';
import { emailRule } from '#/components/account/emailRule';
import { fullNameRule } from '#/components/account/fullNameRule';
import { mobileNumberRule } from '#/components/account/mobileNumberRule';
import { proseRule } from '#/components/forms/proseRule';
import type { FeedbackType } from '#/features/customer/models/Feedback';
import { I18nService } from '#/i18n/I18nService';
import type { Locale } from '#/i18n/Locale';

const { t } = I18nService;

export const FeedbackExperience = { ONLINE: 'Online', INSTORE: 'In-Store' } as const;

export const emptyFeedback = {
  experience: FeedbackExperience.ONLINE as string,
  fullName: '',
  email: '',
  mobileNumber: '',
  feedback: '',
  city: '',
  /** The code of the topic. */
  queries: '',
  torvaneRewardNumber: '',
  storeName: '',
};

export type FeedbackValues = typeof emptyFeedback;

/** Which of the fields that come and go are there. */
export function feedbackFields(
  { experience, queries }: FeedbackValues,
  topics: readonly FeedbackType[],
  isGcc: boolean,
) {
  const isInStore = experience === FeedbackExperience.INSTORE;
  return {
    /** City, rewards number and topic, as India asks for them. */
    asksAboutVisit: isInStore && !isGcc,
    asksForStore:
      isInStore && topics.some(({ code, isStoreSpecific }) => code === queries && isStoreSpecific),
  };
}

export function feedbackSchema(values: FeedbackValues, topics: readonly FeedbackType[], locale: Locale) {
  const { isRegionGCC } = locale;
  const { asksAboutVisit, asksForStore } = feedbackFields(values, topics, isRegionGCC);
  const invalidEmail = t('myAccount:enterValidEmailAddress');
  return object({
    fullName: fullNameRule(),
    email: emailRule(invalidEmail, invalidEmail),
    mobileNumber: mobileNumberRule(locale),
    feedback: proseRule(
      450,
      t(isRegionGCC ? 'myAccount:enterYourCommentsHere' : 'myAccount:pleaseEnterYourFeedback'),
    ),
    ...(isRegionGCC && { queries: string().required(t('myAccount:pleaseSelectTopic')) }),
    ...(asksAboutVisit && {
      queries: string().required(t('myAccount:pleaseSelectYourQueryType')),
      city: proseRule(30, t('myAccount:pleaseEnterValidCity')),
      torvaneRewardNumber: string().matches(/^(.{10,16})?$/, t('myAccount:pleaseEnterValidTVRNumber')),
      ...(asksForStore && { storeName: string().required(t('myAccount:pleaseSelectStore')) }),
    }),
  });
}

export function feedbackBody({
  feedback,
  fullName,
  email,
  experience,
  mobileNumber,
  ...visit
}: FeedbackValues) {
  const common = { message: feedback, name: fullName, email, platformType: experience, mobileNumber };
  if (experience !== FeedbackExperience.INSTORE) return common;
  const { city, torvaneRewardNumber, queries, storeName } = visit;
  return { ...common, city, TvrNumber: torvaneRewardNumber, feedbackType: queries, storeName };
}
