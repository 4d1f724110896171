import type { ReactNode } from 'react';
import { type ImageStyle, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { NavigationLogo } from './NavigationLogo';

interface Props {
  logoStyle?: ImageStyle;
  children: ReactNode;
  /** What leads on, at the bottom. */
  buttons: ReactNode;
}

/** Logo, content and a way on: the frame of the screens that introduce the app. */
export const FirstRunPage = ({ logoStyle, children, buttons }: Props) => (
  <View style={styles.page}>
    <StatusBarView barColor={PlatformUtils.isIOS() ? theme.colors.white : undefined} />
    <SafeAreaView
      edges={['bottom']}
      style={styles.page}
      {...AutomationUtils.testProps('savContainer')}
      accessible={false}
    >
      <NavigationLogo imageStyle={logoStyle} />
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </SafeAreaView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.colors.white },
  content: { flexGrow: 1, justifyContent: 'center' },
  buttons: { paddingHorizontal: theme.layout.screenPadding, paddingTop: 8, paddingBottom: 24 },
});
