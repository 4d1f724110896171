import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Divider } from '#/components/atoms/Divider';
import { Text } from '#/components/atoms/Text';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { TabbyInfoModal } from '#/components/organisms/TabbyInfoModal';
import type { CharityDonation } from '#/features/cart/models/CharityDonation';
import { displayPrice } from '#/i18n/displayPrice';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { StringUtils } from '#/utils/StringUtils';

const { colors } = theme;

interface Props {
  charityDetails: CharityDonation;
  currencyCode: string;
  /** 0 for none. */
  amount: number;
  onToggle(amount: number): void;
}

export function CharityDonationCard({ charityDetails, currencyCode, amount, onToggle }: Props) {
  const { name, logo, headLine, descriptionLink, prices } = charityDetails;
  const { t } = useTranslation('checkOut');
  const [isPageOpen, setPageOpen] = useState(false);
  const isInFront = useIsInFront();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text type="regular" textType="bold" style={styles.title}>{`${t('donateTo')} ${name}`}</Text>
        {!!logo && <Image source={{ uri: logo }} resizeMode="contain" style={styles.logo} />}
      </View>
      <Text>
        {`${headLine} `}
        {!!descriptionLink && (
          <Text role="link" style={styles.brand} onPress={() => setPageOpen(true)}>
            {t('learnMore')}
          </Text>
        )}
      </Text>
      <View style={styles.chips}>
        {prices.map(({ value }) => {
          const isChosen = value === amount;
          return (
            <ChoiceArea
              key={value}
              kind="checkbox"
              isChosen={isChosen}
              onPress={() => onToggle(value)}
              style={[styles.chip, isChosen && styles.chosen]}
              {...AutomationUtils.testProps(`toDonation_${value}`)}
            >
              <Text textType={isChosen ? 'bold' : 'normal'} style={isChosen && styles.brand}>
                {displayPrice(currencyCode, value)}
              </Text>
              {isChosen && <Image source={Images.circularCloseIcon} style={styles.cross} />}
            </ChoiceArea>
          );
        })}
      </View>
      <Text type="smaller" isMuted>
        {t('nonRefundableText')}
      </Text>
      <Divider />
      {isPageOpen && (
        <TabbyInfoModal
          isTransparent
          isVisible={isInFront}
          modalAnimationType="fade"
          url={StringUtils.getUpdatedUrl(descriptionLink)}
          isClosed={() => setPageOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  logo: { width: 92, height: 20 },
  brand: { color: colors.primaryColor },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.lightGray,
  },
  chosen: { paddingHorizontal: 17, borderWidth: 2, borderColor: colors.primaryColor },
  cross: { position: 'absolute', top: -9, end: -9, width: 18, height: 18 },
});
