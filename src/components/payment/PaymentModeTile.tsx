import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { lineLimit } from '#/theme/lineLimit';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { ChoiceArea } from '../atoms/ChoiceArea';
import { Pane } from '../atoms/Pane';
import { RadioButton } from '../atoms/RadioButton';
import { Text } from '../atoms/Text';

const { colors } = theme;

interface Props {
  title: string;
  /** The first line under the title. */
  name?: string;
  subtitle?: string;
  icon?: ImageSourcePropType;
  /** What the icon tells and no text does. */
  iconName?: string;
  isCreditCard?: boolean;
  isTabby?: boolean;
  isBenefit?: boolean;
  /** Without it the tile only tells how an order was paid. */
  onPressPayment?(): void;
  selected?: boolean;
  disabled?: boolean;
  isShowCardForm?: boolean;
  /** An icon at the row's end that explains the mode. */
  info?: ReactNode;
  /** What this way to pay asks of the shopper. It shows while that is selected. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** One way to pay. Android's face is the plainer one: few logos, few lines. */
export function PaymentModeTile(props: Props) {
  const {
    name = '',
    subtitle = '',
    icon,
    isCreditCard,
    isTabby,
    isShowCardForm,
    selected = false,
    disabled,
  } = props;
  const isIOS = PlatformUtils.isIOS();
  const hasLogo = isIOS || (isCreditCard && !isShowCardForm) || isTabby || props.isBenefit;
  const lines = [(isIOS || isTabby) && name, (isIOS || !isCreditCard) && subtitle].filter(
    (line): line is string => !!line && line.trim().length > 1,
  );

  const face = (
    <>
      {icon && hasLogo && (
        <Image
          source={icon}
          accessibilityLabel={props.iconName}
          resizeMode="contain"
          style={isIOS ? styles.logo : styles.flatLogo}
        />
      )}
      <View style={styles.fill}>
        <Text
          textType="bold"
          numberOfLines={isIOS ? undefined : lineLimit(1)}
          style={disabled && styles.grey}
        >
          {props.title}
        </Text>
        {lines.map((line) => (
          <Text key={line} type="smaller" numberOfLines={lineLimit(2)} isMuted>
            {line}
          </Text>
        ))}
      </View>
    </>
  );
  const id = AutomationUtils.testProps(props.testId ?? 'viwPaymentMode');
  return (
    <View
      style={[
        styles.box,
        isIOS && styles.round,
        selected && styles.selected,
        selected && isIOS && !isShowCardForm && styles.highlighted,
        disabled && styles.disabled,
        props.containerStyle,
      ]}
    >
      <View style={styles.head}>
        {props.onPressPayment ? (
          <ChoiceArea
            kind="radio"
            isChosen={selected}
            disabled={disabled}
            onPress={props.onPressPayment}
            style={styles.row}
            {...id}
          >
            <RadioButton selected={selected} hideLabel radioSize={20} />
            {face}
          </ChoiceArea>
        ) : (
          <View style={styles.row} {...id}>
            {face}
          </View>
        )}
        {props.info}
      </View>
      {!!props.children && (
        <Pane isShown={selected} style={styles.details}>
          {props.children}
        </Pane>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 14, borderWidth: 1, borderRadius: 4, borderColor: colors.lightGray },
  round: { borderRadius: 20 },
  selected: { borderColor: colors.primaryColor },
  highlighted: { backgroundColor: colors.aliceBlue },
  disabled: { opacity: 0.5 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  row: { flex: 1, minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  logo: { width: 40, height: 40 },
  flatLogo: { width: 40, height: 26 },
  fill: { flex: 1 },
  grey: { color: colors.mediumGray },
  details: { gap: 12, paddingBottom: 14 },
});
