import { StyleSheet, Switch, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Spinner } from '#/components/atoms/Spinner';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { Text } from '#/components/atoms/Text';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { I18nService } from '#/i18n/I18nService';
import type { ScreenProps } from '#/navigation/AppNavigation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { usePushSwitch } from './usePushSwitch';

const { colors } = theme;

export function NotificationsSettingScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch();
  const { isOn, isLoading, toggle } = usePushSwitch();
  useOnFocus(() => dispatch(AnalyticsActions.trackScreenName({ cs: CS.notification })));
  const label = I18nService.t('myAccount:allowNotifications');
  return (
    <View style={styles.page}>
      <StatusBarView />
      <NavToolbar
        displayBackArrow
        title={I18nService.t('myAccount:notificationSettings')}
        onBackPress={navigation.goBack}
      />
      <View style={styles.row}>
        <Text type="regular" style={styles.label} {...AutomationUtils.testProps('txtAllowNotifications')}>
          {label}
        </Text>
        {isLoading ? (
          <Spinner size="small" color={colors.black} />
        ) : (
          <Switch accessibilityLabel={label} value={isOn} onValueChange={() => toggle()} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.whiteSmoke },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    marginTop: 21,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  label: { flex: 1 },
});
