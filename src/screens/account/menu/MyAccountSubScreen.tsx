import { StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { MyAccountUtils } from '#/features/user/MyAccountUtils';
import { NavigationUtils } from '#/links/NavigationUtils';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { DeviceUtils } from '#/storage/DeviceUtils';
import { AccountPage } from '../AccountPage';
import { MenuGroup } from './MenuGroup';

/** The second level of the account's menu. */
export function MyAccountSubScreen({ navigation, route }: ScreenProps<ParamsOf<'MyAccountSubScreen'>>) {
  const { title = '', childNodes = [] } = route.params.data ?? {};
  return (
    <AccountPage title={title} contentStyle={styles.content}>
      <MenuGroup
        rows={childNodes.map((node, index) => ({
          title: MyAccountUtils.getAboutUsTitle(node),
          prefixTestId: String(index),
          onPress: () => NavigationUtils.navigate(node, navigation),
        }))}
      />
      <Text type="smaller" isMuted style={styles.version}>{` ${DeviceUtils.getAppVersion()} `}</Text>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: 0, paddingBottom: 20 },
  version: { textAlign: 'center' },
});
