import { useStore } from 'react-redux';
import { object } from 'yup';
import { AlertHelper } from '#/alerts/AlertHelper';
import { LoginOriginSource } from '#/api/LoginOriginSource';
import { FormUtils } from '#/components/forms/FormUtils';
import { proseRule } from '#/components/forms/proseRule';
import { useForm } from '#/components/forms/useForm';
import type { ReviewProduct } from '#/features/home/models/ProductsToReview';
import { ProductService } from '#/features/product/ProductService';
import { sameShopper } from '#/features/sameShopper';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { RouteNames } from '#/navigation/RouteNames';

const { t } = I18nService;

const emptyReview = { comment: '', headline: '' };

const validate = FormUtils.validate<typeof emptyReview>(() =>
  object({
    comment: proseRule(250, t('discovery:requiredReviewCommentMessage')),
    headline: proseRule(40, t('discovery:requiredReviewHeadlineMessage')),
  }),
);

/** Sends a review with the stars that the product carries. A guest signs in first. */
export function useReviewForm(product: ReviewProduct | undefined, onSubmitSuccess: () => void) {
  const store = useStore<Parameters<typeof UserSelector.getUserProfile>[0]>();
  const navigation = useAppNavigation();
  const profileNow = () => UserSelector.getUserProfile(store.getState());

  const form = useForm({
    initialValues: emptyReview,
    validate,
    async onSubmit(values, helpers) {
      const profile = profileNow();
      if (!product) return;
      if (!product.rating) return AlertHelper.inform(t('discovery:requiredReviewRatingMessage'));
      if (!profile) return signInAndSend();
      const isHere = sameShopper();
      const review = { ...values, rating: String(product.rating), alias: profile.fullName };
      try {
        await ProductService.addProductReview(product.productCode, review);
        FormUtils.handleFormSuccess(helpers);
        if (!isHere()) return;
        AlertHelper.inform(
          t('discovery:thankYou'),
          t('discovery:submitReviewSuccessMessage'),
          onSubmitSuccess,
        );
      } catch (failure) {
        FormUtils.handleFormError(failure, helpers);
        if (isHere()) AlertHelper.inform(t('discovery:sorry'), t('discovery:submitReviewErrorMessage'));
      }
    },
  });

  function signInAndSend(): void {
    navigation.navigate(RouteNames.signIn, {
      loginOriginSource: LoginOriginSource.ADD_REVIEW,
      onDismissCallback: () => {
        if (profileNow()) form.handleSubmit();
      },
    });
  }

  return form;
}
