import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { waitingRoom } from '#/api/waitingRoom';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { LoadedWebPage } from '#/components/organisms/LoadedWebPage';
import { I18nService } from '#/i18n/I18nService';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';

/** The queue's page over the whole app. Only the page itself leads out of it, not Android's Back. */
export function WaitingRoomHost() {
  const page = useSyncExternalStore(waitingRoom.subscribe, waitingRoom.page, waitingRoom.page);
  return (
    <Modal visible={!!page} animationType="fade" aria-label={I18nService.t('common:pleaseWait')}>
      <SafeAreaView edges={['bottom']} style={styles.screen}>
        <StatusBarView />
        {page && (
          <LoadedWebPage
            key={page.session}
            source={{ uri: page.url }}
            userAgent={page.userAgent}
            canLoad={page.follow}
            // Android asks about no form, and does not wait long for an answer.
            onNavigation={({ url }) => page.follow(url)}
            onLoadEnd={page.come}
            onError={page.fail}
            onHttpError={page.fail}
          />
        )}
      </SafeAreaView>
    </Modal>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white } });
