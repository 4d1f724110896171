import { StyleSheet, View } from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import type { MapProps } from '#/platform/views/MapProps';
import { PhoneMap } from '#/platform/views/PhoneMap';
import { DrawnMap } from './DrawnMap';

const AnyMap = PhoneMap ?? DrawnMap;

/** The app's one map. It fills its parent. */
export const StoreMap = (props: MapProps) => (
  <View
    style={StyleSheet.absoluteFill}
    pointerEvents={props.isStill ? 'none' : 'auto'}
    {...AutomationUtils.testProps('viwMap')}
    accessible={false}
  >
    <AnyMap {...props} />
  </View>
);
