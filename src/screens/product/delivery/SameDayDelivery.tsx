/*
 * Draws a row with the delivery message, the time left in bold and a details button, together with
 * the bottom sheet that the button opens. `useTimeLeft` works out the time from `data` and
 * `answeredAt`, and its result decides along with the message whether anything is drawn. The
 * parent holds the open state: pressing and closing only call `onSetIsModalVisible`, and the new
 * value returns as `isModalVisible`. Links inside the sheet are put to the parent as well.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { Touchable } from '#/components/atoms/Touchable';
import { BottomSheet } from '#/components/organisms/BottomSheet';
import { htmlStyles } from '#/components/organisms/htmlStyles';
import { LoadedWebPage } from '#/components/organisms/LoadedWebPage';
import { webContent } from '#/components/organisms/webContent';
import type { SameDayDeliveryModel } from '#/features/product/models/SameDayDeliveryModel';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Knob } from './Knob';
import { useTimeLeft } from './useTimeLeft';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  /**
   * `message` decides whether the row appears, `displayMessage` is the text drawn in it, and
   * `tooltip` is the markup of the sheet.
   */
  data: SameDayDeliveryModel;
  /** When `data` came: its time left counts from then. */
  answeredAt: number;
  isSimplified: boolean;
  isModalVisible: boolean;
  onSetIsModalVisible: (isVisible: boolean) => void;
  /** May a link be followed inside the sheet? */
  onShouldStartLoadWithRequest: (url: string) => boolean;
}

/** The promise of delivery today while it holds, with the time left to order and a sheet that explains it. */
export function SameDayDelivery({ data, isSimplified, onSetIsModalVisible, ...props }: Props) {
  const timeLeft = useTimeLeft(data, props.answeredAt);
  // `undefined` means the countdown has run out, and the row goes along with its sheet. An empty
  // string means there is no countdown, and the message stays without a time; a plain falsy test
  // would lose that case.
  if (!data.message || timeLeft === undefined) return null;
  // The web page does not take over the app's layout direction, so right-to-left text needs a rule
  // of its own, added after the shared styles.
  const direction = I18nService.isRTL ? 'body { direction: rtl; }' : '';
  const size = isSimplified ? 'small' : 'smaller';
  return (
    <>
      <View
        style={[styles.box, isSimplified && styles.closer]}
        {...testProps('viwSameDayDeliveryContainer')}
        accessible={false}
      >
        {data.timerRequired && !isSimplified && (
          <Icon
            name="same-day-delivery"
            size={24}
            color={colors.black}
            {...testProps('icoSingleDayDelivery')}
          />
        )}
        <Text type={size} style={styles.message} {...testProps('txtSingleDayDeliveryMessage')}>
          {data.displayMessage}
          {!!timeLeft && (
            <Text type={size} textType="bold" style={styles.timer} {...testProps('txtTimer')}>
              {` ${timeLeft}`}
            </Text>
          )}
        </Text>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={I18nService.t('common:details')}
          hitSlop={14}
          onPress={() => onSetIsModalVisible(true)}
          {...testProps('toTooltipDelivery')}
        >
          <Icon name="tooltip-delivery" size={16} color={colors.lightGrayTwo} {...testProps('iTooltip')} />
        </Touchable>
      </View>
      <BottomSheet
        visible={props.isModalVisible}
        onClose={() => onSetIsModalVisible(false)}
        handle={<Knob containerStyle={styles.knob} />}
      >
        <View style={styles.explanation}>
          <LoadedWebPage
            source={{ html: webContent.page(data.tooltip, htmlStyles.sameDayDelivery + direction) }}
            canLoad={props.onShouldStartLoadWithRequest}
            testProps={testProps('webView')}
          />
        </View>
      </BottomSheet>
    </>
  );
}

/**
 * The explanation takes 30% of the viewport's height, but at least 206: a height of 800 gives 240,
 * while 600 would give 180 and is raised to 206. It is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 2,
    marginTop: 24,
  },
  closer: { marginTop: 16 },
  message: { flex: 1 },
  timer: { color: colors.primaryColor },
  knob: { alignSelf: 'center', marginBottom: 8 },
  explanation: { height: Math.max(206, theme.viewport.height * 0.3), padding: 12 },
});
