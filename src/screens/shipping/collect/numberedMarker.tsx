import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import type { StoreModel } from '#/models/StoreModel';
import type { MapMarker } from '#/platform/views/MapProps';
import { theme } from '#/theme/theme';

const { colors } = theme;

export function numberedMarker(store: StoreModel, isTicked: boolean, isInFocus: boolean): MapMarker {
  const side = isInFocus ? 50 : 25;
  const size = { width: side, height: side };
  return {
    key: store.rmsStoreCode,
    position: store.geoPoint,
    title: store.displayName,
    size,
    isInFront: isInFocus,
    view: (
      <View style={size}>
        <Icon name="marker-selected" size={side} color={isTicked ? colors.green : colors.primaryColor} />
        {/* The number's disc closes the pin's hole. */}
        {!isTicked && (
          <View
            style={[
              styles.head,
              { top: side * 0.1, width: side * 0.6, height: side * 0.6, borderRadius: side },
            ]}
          >
            <Text
              type={isInFocus ? 'large' : 'smaller'}
              textType="bold"
              allowFontScaling={false}
              style={[styles.number, { lineHeight: side * 0.6 }]}
            >
              {store.index}
            </Text>
          </View>
        )}
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  head: {
    position: 'absolute',
    alignSelf: 'center',
    backgroundColor: colors.primaryColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { color: colors.white },
});
