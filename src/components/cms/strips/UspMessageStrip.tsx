import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ConfigHelper } from '#/config/ConfigHelper';
import { USPData } from '#/config/USPData';
import { AnalyticsActions } from '#/events/AnalyticsActions';
import { GAActions } from '#/events/GAActions';
import { CMSMessages } from '#/features/home/models/CMSMessages';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Icon } from '../../atoms/Icon';
import { ImageSvgUri } from '../../atoms/ImageSvgUri';
import { Text } from '../../atoms/Text';
import { AutoScrollCarousel } from '../../organisms/carousels/AutoScrollCarousel';
import { HomeHeaderConstants } from '../HomeHeaderConstants';

const { colors, layout } = theme;

type Message = USPData | CMSMessages;

interface Props {
  data: readonly Message[];
  layoutType?: string;
}

/** Why it is good to shop here, one reason after the other. */
export function UspMessageStrip({ data, layoutType }: Props) {
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const isHeader = layoutType === HomeHeaderConstants.uspLayoutTypes.HEADER_DELIVERY_SHIPPING_MESSAGE_v1;

  useEffect(() => {
    if (!isHeader) return;
    const impression = { event: ConfigHelper.getCategoryName(), eventAction: GAActions.uspImpressions };
    for (const { title } of data.filter((message) => message instanceof CMSMessages))
      dispatch(AnalyticsActions.trackEvent({ ...impression, eventLabel: title }));
  }, [data, isHeader, dispatch]);

  if (data.length === 0) return null;
  return (
    <AutoScrollCarousel
      testProps={AutomationUtils.testProps('cUSP')}
      options={{
        data,
        delayTime: 3000,
        childWidth: width,
        autoScroll: true,
        loop: true,
        renderItem: (message) => (
          <View style={[styles.row, { width }]}>
            {isHeader && message instanceof CMSMessages ? (
              <HeaderMessage message={message} />
            ) : (
              <PlainMessage message={message} />
            )}
          </View>
        ),
      }}
    />
  );
}

function HeaderMessage({ message }: { message: CMSMessages }) {
  const picture = message.CMSMessagesImages[0]?.url;
  return (
    <>
      {!!picture && <ImageSvgUri uri={picture} width={24} height={24} />}
      <Text textType="bold">{message.title}</Text>
      <Text style={styles.text} numberOfLines={2}>
        {message.description}
      </Text>
    </>
  );
}

function PlainMessage({ message }: { message: Message }) {
  const configured = message instanceof USPData ? message : undefined;
  const isShipping = configured?.image === 'shipping';
  return (
    <>
      <Icon
        name={isShipping ? 'delivery' : 'click-collect'}
        size={isShipping ? 24 : 20}
        color={colors.jaguar}
      />
      {configured && !configured.message.includes('<b>') ? (
        <Text style={styles.text}>{configured.message}</Text>
      ) : (
        <Text style={[styles.text, styles.centred]}>
          <Text textType="bold">{message.title}</Text>
          {configured?.displayMessage}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: layout.itemDividerPadding,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 2,
    backgroundColor: colors.greyTwo,
  },
  text: { flexShrink: 1 },
  centred: { textAlign: 'center' },
});
