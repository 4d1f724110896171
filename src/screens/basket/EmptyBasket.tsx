/*
 * Fills the place of a basket without entries with a picture, a text and a button to start
 * shopping, plus a sign-in line when the caller passes a handler for it.
 */
import { Image, StyleSheet } from 'react-native';
import { LinkLine } from '#/components/account/LinkLine';
import { EmptyView } from '#/components/organisms/EmptyView';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';

interface Props {
  onShopPress: () => void;
  /** For a guest, whose account may hold a basket. */
  onSignInPress?: () => void;
}

/**
 * Knows nothing of the shopper's state: leaving out `onSignInPress` is how a caller hides the
 * sign-in line. The texts are looked up on each render, not once when the module loads.
 */
export const EmptyBasket = ({ onShopPress, onSignInPress }: Props) => (
  <EmptyView
    picture={
      <Image
        source={Images.emptyBasket}
        style={styles.picture}
        {...AutomationUtils.testProps('imgEmptyBasketIcon')}
      />
    }
    text={I18nService.t('checkOut:emptyBasket')}
    testIdText="txtEmptyBasket"
    button={{
      title: I18nService.t('checkOut:startShopping'),
      onPress: onShopPress,
      testIdButton: 'btnStartShoppingButton',
      testIdTitle: 'ttlStartShopping',
    }}
  >
    {onSignInPress && (
      <LinkLine
        text={I18nService.t('myAccount:haveAccount')}
        testId="txtHaveAccount"
        title={I18nService.t('myAccount:signIn')}
        onPress={onSignInPress}
        testIdButton="btnSignIn"
        testIdTitle="txtSignIn"
      />
    )}
  </EmptyView>
);

const styles = StyleSheet.create({ picture: { width: 128, height: 128 } });
