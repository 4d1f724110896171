import { StyleSheet } from 'react-native';
import { NotificationManager } from '#/analytics/NotificationManager';
import { Button } from '#/components/atoms/Button';
import { Text } from '#/components/atoms/Text';
import { Title } from '#/components/atoms/Title';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { FirstRunKeys } from '#/storage/FirstRunKeys';
import { LocalStorage } from '#/storage/LocalStorage';
import { theme } from '#/theme/theme';
import { firstRun } from '../firstRun';
import { openFirstRunStep } from '../openFirstRunStep';
import { readFirstRunFacts } from '../readFirstRunFacts';
import { FirstRunPage } from './FirstRunPage';
import { NotificationSample } from './NotificationSample';

async function answer(isWanted: boolean): Promise<void> {
  await LocalStorage.set(FirstRunKeys.pushPromptAnswered, true);
  // The phone's own question lies over the next screen: nobody waits for its answer.
  if (isWanted) requestAnimationFrame(() => NotificationManager.getInstance().promptForPushNotification());
  await openFirstRunStep(firstRun.afterPushPrompt(await readFirstRunFacts()));
}

/** Says what notifications are good for before the phone asks, which it does only once. */
export const NotifyMeScreen = () => (
  <FirstRunPage
    buttons={
      <>
        <Button
          type="link"
          title={I18nService.t('common:not_now')}
          containerStyle={styles.notNow}
          onPress={() => answer(false)}
          testIdButton="btnNotNow"
          testIdTitle="txtNotNow"
        />
        <Button
          title={I18nService.t('common:notify_me')}
          onPress={() => answer(true)}
          testIdButton="btnNotifyMe"
          testIdTitle="txtNotifyMe"
        />
      </>
    }
  >
    <Title textType="bold" style={styles.text} {...AutomationUtils.testProps('txtPushNotificationMessage')}>
      {I18nService.t('onBoarding:pushNotificationMessage')}
    </Title>
    <Text
      type="regular"
      style={[styles.text, styles.detail]}
      {...AutomationUtils.testProps('txtPushNotificationSubMessage')}
    >
      {I18nService.t('onBoarding:pushNotificationSubMessage')}
    </Text>
    <NotificationSample />
  </FirstRunPage>
);

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginHorizontal: theme.layout.screenPadding },
  detail: { color: theme.colors.mediumGray, marginTop: 8 },
  notNow: { marginBottom: 8 },
});
