import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Text } from '#/components/atoms/Text';
import { NavToolbar } from '#/components/molecules/NavToolbar';
import { Modal } from '#/platform/views/Modal';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { RequestList } from './network/RequestList';
import { requestRecorder } from './network/requestRecorder';

/** The bar of debug builds that opens the requests sent so far. */
export function NetworkLogLauncher() {
  const [shouldShowModal, setShowModal] = useState(false);
  const hideNetwork = () => setShowModal(false);
  useEffect(() => requestRecorder.start(), []);
  return (
    <View>
      <View style={styles.bar}>
        <TouchableOpacity onPress={() => setShowModal(true)}>
          <Text type="small" style={styles.label}>
            View Network Response
          </Text>
        </TouchableOpacity>
      </View>
      {shouldShowModal && (
        <Modal aria-label="Requests" transparent animationType="slide" onRequestClose={hideNetwork}>
          <SafeAreaView style={styles.viewer}>
            <NavToolbar
              onBackPress={hideNetwork}
              leftButtonText={PlatformUtils.isIOS() ? 'Close' : ''}
              displayBackArrow={PlatformUtils.isAndroid()}
            />
            <RequestList />
          </SafeAreaView>
        </Modal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'green',
    top: PlatformUtils.isIOS() ? -40 : 0,
  },
  label: { color: 'white' },
  viewer: { flex: 1 },
});
