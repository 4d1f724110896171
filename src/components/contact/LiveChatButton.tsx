import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { UserSelector } from '#/features/user/UserSelector';
import { I18nService } from '#/i18n/I18nService';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { Images } from '#/theme/Images';
import { Touchable } from '../atoms/Touchable';

interface Props {
  /** Raises it over a screen's own buttons. */
  containerStyle?: StyleProp<ViewStyle>;
}

function chatAddress(name: string, email: string): string {
  const { liveChatLicense = '', liveChatGroupId = '' } = ConfigHelper.getLiveChatModuleConfiguration() ?? {};
  const query = Object.entries({ licenseId: liveChatLicense, groupId: liveChatGroupId, name, email })
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');
  return `${ConfigHelper.getServiceAddress('liveChat')}/chat?${query}`;
}

/** Floats in a screen's lower corner and opens a chat with customer care, which is told who the customer is. */
export function LiveChatButton({ containerStyle }: Props) {
  const store = useStore<Parameters<typeof UserSelector.getUserProfile>[0]>();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  if (!ConfigHelper.isLiveChatEnabled()) return null;

  const title = I18nService.t('myAccount:contactUs');
  const open = () => {
    const profile = UserSelector.getUserProfile(store.getState());
    navigation.push(routeInStack(navigation.stackId, RouteNames.commonWebView), {
      data: { title, nodeId: 'live-chat' },
      navigationUrl: chatAddress(profile?.name ?? '', profile?.uid ?? ''),
    });
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={title}
      style={[styles.button, { marginBottom: bottom }, containerStyle]}
      onPress={open}
    >
      <Image source={Images.helpChat} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', end: 12, bottom: 12, width: 68, height: 68 },
  picture: { width: 70, height: 70 },
});
