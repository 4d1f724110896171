import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { raised } from '#/platform/look/raised';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';

interface Props {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  innerViewStyle?: StyleProp<ViewStyle>;
  outerShadowTestId?: string;
  innerShadowTestId?: string;
}

const testProps = (id?: string) => (id ? { ...AutomationUtils.testProps(id), accessible: false } : undefined);

/** Lays its content on a soft shadow: one all around, one below. */
export function WithBoxShadow({
  children,
  containerStyle,
  innerViewStyle,
  outerShadowTestId,
  innerShadowTestId,
}: Props) {
  return (
    <View style={[styles.outer, containerStyle]} {...testProps(outerShadowTestId)}>
      <View style={[styles.inner, innerViewStyle]} {...testProps(innerShadowTestId)}>
        {children}
      </View>
    </View>
  );
}

const shade = 'rgba(0, 0, 0, 0.04)';

const styles = StyleSheet.create(
  PlatformUtils.isIOS()
    ? {
        outer: { overflow: 'visible', boxShadow: `0 0 2px ${shade}` },
        inner: { boxShadow: `0 2px 10px ${shade}` },
      }
    : { outer: { overflow: 'visible' }, inner: raised(4) },
);
