import { Image, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { WithBoxShadow } from '#/components/molecules/WithBoxShadow';
import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';

const { testProps } = AutomationUtils;

/** What a notification about an order looks like. */
export const NotificationSample = () => (
  <View style={styles.container}>
    <Image
      source={Images.pushNotifyImage}
      resizeMode="contain"
      style={styles.picture}
      {...testProps('iNotifyMeImage')}
    />
    <WithBoxShadow
      containerStyle={styles.shadow}
      innerViewStyle={styles.card}
      outerShadowTestId="viwOuterShadow"
      innerShadowTestId="viwInnerShadow"
    >
      <View style={styles.heading}>
        <Image
          source={ConfigHelper.getLanguage() === 'en' ? Images.brandLogo : Images.brandLogoAr}
          style={styles.logo}
          {...testProps('iBrandLogo')}
        />
        <Text type="small" textType="medium" style={styles.title} {...testProps('txtOrderDispatched')}>
          {I18nService.t('onBoarding:orderDispatched')}
        </Text>
      </View>
      <Divider />
      <Text type="small" isMuted style={styles.message} {...testProps('txtOrderStatusNotification')}>
        {I18nService.t('onBoarding:orderStatusNotification')}
      </Text>
    </WithBoxShadow>
  </View>
);

const styles = StyleSheet.create({
  container: { paddingTop: 32, paddingBottom: 16 },
  picture: { alignSelf: 'center', width: 280, height: Math.min(280, theme.viewport.height / 3) },
  shadow: { marginTop: -56, marginHorizontal: 32 },
  card: { backgroundColor: theme.colors.white, borderRadius: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  logo: { width: 28, height: 28 },
  title: { flex: 1, marginStart: 12 },
  message: { padding: 12 },
});
