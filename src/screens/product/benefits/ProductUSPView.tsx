import isEqual from 'fast-deep-equal/react';
import type { ReactNode } from 'react';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';
import { CheckPincodeView } from '../delivery/CheckPincodeView';
import { InlineLink } from '../parts/InlineLink';
import type { instalmentRowOf } from './instalmentRowOf';
import type { SellingPoint } from './sellingPointsOf';

const { colors, layout } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  enhancedUSP: readonly SellingPoint[];
  isClickCollectEligible: boolean;
  isRegionGCC: boolean;
  deliveryInfo: string;
  instalments: ReturnType<typeof instalmentRowOf>;
  emiThreshold: number;
  onLearnMorePress: () => void;
  onInstallmentLearnMoreClicked: () => void;
  onCreditCardInfoPress: () => void;
}

const renderIcon = (name: 'click-collect' | 'delivery' | 'installments', testId: string) => (
  <Icon
    name={name}
    size={24}
    color={name === 'installments' ? colors.gray : colors.black}
    {...testProps(testId)}
  />
);

/** The services that come with the product. */
export const ProductUSPView = memo(function ProductUSPView({ instalments, deliveryInfo, ...props }: Props) {
  return (
    <View style={styles.block}>
      {props.enhancedUSP.map(({ icon, title, message, bgColor, titleColor }) => (
        <Service
          key={title}
          ground={bgColor}
          icon={<Image source={icon} resizeMode="contain" style={styles.picture} />}
        >
          <Text type="small" textType="bold" style={{ color: titleColor }}>
            {title}
          </Text>
          <Text type="small" isMuted>
            {message}
          </Text>
        </Service>
      ))}
      {props.isClickCollectEligible && (
        <Service icon={renderIcon('click-collect', 'icoClickCollect')}>
          <Text type="small" textType="bold" {...testProps('txtClickCollect')}>
            {t('checkOut:clickAndCollect')}
          </Text>
          <Text type="small" isMuted {...testProps('txtClickCollectInfo')}>
            {t('discovery:clickCollectInfo')}
            <InlineLink testId="txtLearnMore" onPress={props.onLearnMorePress}>
              {t('common:learnMore')}
            </InlineLink>
          </Text>
        </Service>
      )}
      {props.isRegionGCC ? (
        deliveryInfo !== '' && (
          <Service icon={renderIcon('delivery', 'icoDelivery')}>
            <Text type="small" isMuted {...testProps('txtDeliveryInfo')}>
              {deliveryInfo}
            </Text>
          </Service>
        )
      ) : (
        <View style={styles.pincode}>
          <CheckPincodeView renderIcon={renderIcon} />
        </View>
      )}
      {instalments === 'banks' && (
        <Service icon={renderIcon('installments', 'icoInstallment')}>
          <Text type="small" isMuted {...testProps('txtInstallmentInfo')}>
            {t('discovery:emiText')}
            <InlineLink testId="txtLearnMore" onPress={props.onInstallmentLearnMoreClicked}>
              {t('common:learnMore')}
            </InlineLink>
          </Text>
        </Service>
      )}
      {instalments === 'creditCard' && (
        <Service
          icon={renderIcon('installments', 'icoInstallment')}
          after={
            <Icon
              name="tooltip-delivery"
              size={16}
              color={colors.gray}
              onPress={props.onCreditCardInfoPress}
              accessibilityLabel={t('common:details')}
              {...testProps('icoToolTip')}
            />
          }
        >
          <Text type="small" isMuted {...testProps('txtInstallmentInfo')}>
            {t('discovery:creditCardInfo', { threshold: StringUtils.numberWithCommas(props.emiThreshold) })}
          </Text>
        </Service>
      )}
      <Divider containerStyles={styles.rule} />
    </View>
  );
}, isEqual);

interface ServiceProps {
  icon: ReactNode;
  after?: ReactNode;
  ground?: string;
  children: ReactNode;
}

const Service = ({ icon, after, ground, children }: ServiceProps) => (
  <View style={[styles.service, { backgroundColor: ground }]}>
    {icon}
    <View style={styles.texts}>{children}</View>
    {after}
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 8 },
  service: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
  },
  texts: { flex: 1 },
  picture: { width: 24, height: 24 },
  pincode: { paddingVertical: 10, paddingHorizontal: layout.screenPadding },
  rule: { marginTop: 8, marginHorizontal: layout.screenPadding },
});
