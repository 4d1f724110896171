import { StyleSheet, View } from 'react-native';
import { BrandLink } from '#/components/atoms/BrandLink';
import { Text } from '#/components/atoms/Text';
import { EmptyView } from '#/components/organisms/EmptyView';
import { I18nService } from '#/i18n/I18nService';
import { GreyHeart } from './GreyHeart';

const { t } = I18nService;

interface Props {
  onSignInPress: () => void;
  onSignUpPress: () => void;
}

export const FavouriteGuestView = ({ onSignInPress, onSignUpPress }: Props) => (
  <EmptyView
    picture={<GreyHeart />}
    title={t('myAccount:guestFavouritesView')}
    text={t('myAccount:guestFavouritesContent')}
    button={{
      title: t('myAccount:signIn'),
      onPress: onSignInPress,
      testIdButton: 'btnSignIn',
      testIdTitle: 'txtSignIn',
    }}
  >
    <View style={styles.row}>
      <Text type="small">{t('myAccount:dontHaveAccount')}</Text>
      <BrandLink
        size="small"
        title={t('myAccount:signUpOne')}
        onPress={onSignUpPress}
        testIdButton="btnSignUp"
        testIdTitle="txtSignUp"
      />
    </View>
  </EmptyView>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
