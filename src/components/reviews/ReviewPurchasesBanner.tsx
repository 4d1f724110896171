import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { UserSelector } from '#/features/user/UserSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { AppNavigation } from '#/navigation/AppNavigation';
import { theme } from '#/theme/theme';
import { Button } from '../atoms/Button';
import { buttonCase } from '../atoms/buttonCase';
import { Divider } from '../atoms/Divider';
import { Text } from '../atoms/Text';
import { useIsInFront } from '../hooks/useIsInFront';
import { RateProductCard } from './RateProductCard';
import { RatingBottomSheet } from './RatingBottomSheet';
import { ReviewsBannerCard } from './ReviewsBannerCard';
import { ReviewUtils } from './ReviewUtils';
import { useReviewPrompt } from './useReviewPrompt';

const { colors, layout } = theme;

interface Props {
  navigation: AppNavigation;
}

/** Asks a customer to rate what the last order brought. */
export const ReviewPurchasesBanner = memo(function ReviewPurchasesBanner(props: Props) {
  return useSelector(UserSelector.isUserLoggedIn) && <Prompt {...props} />;
});

function Prompt({ navigation }: Props) {
  const { t } = useTranslation();
  const prompt = useReviewPrompt();
  const isInFront = useIsInFront();
  const { initialHt, animateMoreHt } = ReviewUtils.setModalHeight(prompt.products);
  const submit = t('discovery:submitAndClose');
  return (
    <>
      <RatingBottomSheet
        visible={prompt.isSheetOpen && isInFront}
        initialHt={initialHt}
        finalHt={animateMoreHt}
        onCloseModal={prompt.close}
        onOverlayClicked={prompt.leave}
      >
        <View style={styles.sheet}>
          <Text type="large" textType="bold" accessibilityRole="header">
            {t('discovery:reviewYourPurchases')}
          </Text>
          <Text style={styles.question}>{t('discovery:thoughtsOnPurchases')}</Text>
          {prompt.products.map((product, place) => (
            <Fragment key={product.productCode}>
              {place > 0 && <Divider />}
              <RateProductCard
                product={product}
                navigation={navigation}
                showWriteAReview
                showBottomSheet={prompt.open}
                closeBottomSheet={prompt.close}
              />
            </Fragment>
          ))}
          <Button
            textType="bold"
            title={buttonCase(submit)}
            touchableStyle={styles.atBottom}
            containerStyle={[styles.submit, { backgroundColor: ReviewUtils.buttonTextColor() }]}
            onPress={prompt.submit}
          />
        </View>
      </RatingBottomSheet>
      {prompt.isBannerShown && (
        <View style={styles.banner}>
          <ReviewsBannerCard
            data={prompt.products}
            title={t('discovery:reviewYourRecentPurchases')}
            buttonText={t('discovery:rateYourPurchases')}
            onButtonPressed={prompt.open}
            onCrossIconPressed={prompt.hideBanner}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: { marginTop: 16, marginHorizontal: layout.screenPadding, backgroundColor: colors.white },
  sheet: { flexGrow: 1, paddingHorizontal: layout.screenPadding, paddingBottom: 16 },
  question: { color: colors.coolGray },
  atBottom: { marginTop: 'auto' },
  submit: { minHeight: 48, paddingVertical: 0 },
});
