import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { GestureHandler } from '#/components/organisms/GestureHandler';
import type { Nps } from '#/features/order/models/Nps';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { addressed } from '../addressed';
import { confirmationLook as look } from '../confirmationLook';
import { GreenTick } from '../GreenTick';
import { Reasons } from './Reasons';
import { Scores } from './Scores';
import { useRating } from './useRating';

interface Props {
  npsCategories: Nps;
  orderID: string;
  userName?: string;
  keepShoppingPressed(): void;
}

const snapPoints = [80, theme.viewport.height / 5];

/** Asks how the checkout went. */
export function NpsRatingSheet({ npsCategories, orderID, userName = '', keepShoppingPressed }: Props) {
  const { t } = useTranslation('checkOut');
  const rating = useRating(npsCategories, orderID);
  const thanks = (
    <View style={styles.thanks}>
      <GreenTick size={42} />
      <Text type="regular" textType="bold" style={look.centered}>
        {addressed.opening('npsThankYouForHelpingUs', userName)}
      </Text>
      <AccountButton
        title={t('npsKeepShopping')}
        touchableStyle={styles.wide}
        onPress={keepShoppingPressed}
        testIdButton="btnNpsKeepShopping"
      />
    </View>
  );
  const questions = (
    <View style={styles.questions}>
      <Icon
        name="cancel"
        size={30}
        accessibilityLabel={t('common:close')}
        style={styles.close}
        onPress={keepShoppingPressed}
        {...AutomationUtils.testProps('btnNpsClose')}
      />
      <Scores rating={rating} name={userName} />
      <Reasons rating={rating} />
    </View>
  );
  return (
    <GestureHandler
      snapPoints={snapPoints}
      shouldHideSlider
      styleContainerForHalfDrawer={styles.sheet}
      styleContainerForFullDrawer={styles.sheet}
      renderContent={rating.isSubmitted ? thanks : questions}
    />
  );
}

const styles = StyleSheet.create({
  sheet: {
    padding: 12,
    borderRadius: 12,
    backgroundColor: theme.colors.white,
    boxShadow: '0 12px 32px rgba(0, 0, 0, 0.58)',
  },
  questions: { gap: 12, paddingHorizontal: 4, paddingBottom: 32 },
  close: { alignSelf: 'flex-end' },
  thanks: { alignItems: 'center', gap: 20, paddingHorizontal: 8, paddingTop: 48 },
  wide: { alignSelf: 'stretch' },
});
