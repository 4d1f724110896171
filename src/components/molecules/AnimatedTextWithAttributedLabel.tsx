/*
 * Puts a heading and a line with a tappable part into a shadowed panel. The splitting and the tap
 * are left to `AttributedLabel`; the caller supplies the animation and decides when the panel is
 * there, as no state is kept here.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '#/theme/theme';
import { Text } from '../atoms/Text';
import { AttributedLabel } from './AttributedLabel';
import { WithBoxShadow } from './WithBoxShadow';

const { colors } = theme;

interface Props {
  headingTextString?: string;
  attributedString: string;
  /**
   * Must occur in `attributedString`. If the label cannot place it, the heading and
   * `customSubHeading` still show, but the line's text is missing.
   */
  activeString: string;
  onActiveString?: () => void;
  /**
   * Shared by the heading and the label: "undo" gives `txtundo` for the heading and
   * `txtActiveundo` for the link.
   */
  testId?: string;
  /** Stands before the line. */
  customSubHeading?: ReactNode;
  /** The caller's animation. */
  animatedContainerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  shadowContainerStyle?: StyleProp<ViewStyle>;
  undoContainerStyle?: StyleProp<ViewStyle>;
  attributedLabelContainerStyle?: StyleProp<ViewStyle>;
}

/** A panel with a heading and a line that holds a link, such as "Removed. Undo". */
export function AnimatedTextWithAttributedLabel({
  headingTextString,
  attributedString,
  activeString,
  onActiveString,
  testId,
  customSubHeading,
  animatedContainerStyle,
  shadowContainerStyle,
  undoContainerStyle,
  attributedLabelContainerStyle,
}: Props) {
  // The animated style sits on the outermost view, so the shadow moves and fades together with the
  // panel.
  return (
    <Animated.View style={animatedContainerStyle}>
      <WithBoxShadow
        containerStyle={shadowContainerStyle}
        outerShadowTestId="viwOuterShadow"
        innerShadowTestId="viwInnerShadow"
      >
        <View style={[styles.panel, undoContainerStyle]}>
          <Text type="regular" testID={`txt${testId}`}>
            {headingTextString}
          </Text>
          <View style={styles.line}>
            {customSubHeading}
            <AttributedLabel
              attributedString={attributedString}
              activeString={activeString}
              onPressActiveString={onActiveString}
              activeStringFontType="bold"
              regularStringAttributesStyles={styles.regular}
              containerStyle={attributedLabelContainerStyle}
              testId={testId}
            />
          </View>
        </View>
      </WithBoxShadow>
    </Animated.View>
  );
}

/**
 * `regular` is handed to the label, where it comes after the label's own colour and replaces it;
 * the link keeps the label's link colour.
 */
const styles = StyleSheet.create({
  panel: { padding: 16, gap: 4, backgroundColor: colors.white },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  regular: { color: colors.coolGray },
});
