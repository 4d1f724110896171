/*
 * Shows one row with the switch for push messages. The state and the change both live in
 * usePushSwitch, and the switch only mirrors what that hook reports. A press therefore asks for a
 * change and does not make one: if the permission stays as it was, so does the switch.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Spinner } from '#/components/atoms/Spinner';
import { Text } from '#/components/atoms/Text';
import { useOnFocus } from '#/components/hooks/useOnFocus';
import { BackToolbar } from '#/components/page/BackToolbar';
import { Page } from '#/components/page/Page';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { CS } from '#/events/CS';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { usePushSwitch } from './usePushSwitch';

const { colors } = theme;

export function NotificationsSettingScreen() {
  const dispatch = useDispatch();
  // While the status is being read a spinner replaces the switch, so it cannot be pressed on an
  // outdated value. toggle takes no argument, since it works out the new value from isOn itself.
  const { isOn, isLoading, toggle } = usePushSwitch();
  useOnFocus(() => dispatch(AnalyticsActions.trackScreenName({ cs: CS.notification })));
  // Used twice, because a screen reader does not link the switch to the text beside it.
  const label = I18nService.t('myAccount:allowNotifications');
  return (
    <Page
      header={<BackToolbar title={I18nService.t('myAccount:notificationSettings')} />}
      color={colors.whiteSmoke}
    >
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
    </Page>
  );
}

/**
 * The minimum height keeps the row steady when spinner and switch change places.
 */
const styles = StyleSheet.create({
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
