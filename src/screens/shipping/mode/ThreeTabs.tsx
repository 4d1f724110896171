import { Image, StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { useCurrency } from '#/i18n/useCurrency';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import type { ShippingRecord } from '../record/ShippingRecord';
import type { Mode } from './modeRules';
import { pickUpTexts } from './pickUpTexts';

const { colors, layout } = theme;

interface Props {
  record: ShippingRecord;
  mode?: Mode;
  onChoose: (mode: Mode) => void;
}

/** The three ways side by side, each with what it costs. */
export function ThreeTabs({ record, mode, onChoose }: Props) {
  const { t } = useTranslation('checkOut');
  const { componentColor } = useTheme().color.getAllColor;
  const currency = useCurrency();
  const free = t('fodel:freeText');
  const pickUpCost = pickUpTexts.tabCost(record.collectionPointPartnerDetails, currency);
  const homeCost = pickUpTexts.freeFrom(record.cart?.freeShippingAmount ?? 0, currency);
  const tabs = [
    ['store', Images.clickCollect, t('clickAndCollect'), free],
    ['pickUp', Images.pickupPoint, t('fodel:pickUpPoints'), pickUpCost],
    ['home', Images.homeDelivery, t('homeDelivery'), homeCost],
  ] as const;
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(([tab, picture, label, cost]) => (
        <ChoiceArea
          key={tab}
          kind="tab"
          isChosen={tab === mode}
          style={[styles.tab, tab === mode && componentColor('checkout:ctaGhost')]}
          onPress={() => onChoose(tab)}
        >
          <Image source={picture} resizeMode="contain" style={styles.picture} />
          <Text type="smaller" textType="bold" style={styles.words}>
            {label}
          </Text>
          <Text type="smaller" style={[styles.words, styles.cost, cost === free && styles.free]}>
            {cost}
          </Text>
        </ChoiceArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: layout.screenPadding,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: 4,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.silver,
  },
  picture: { width: 28, height: 28, marginBottom: 4 },
  words: { textAlign: 'center' },
  cost: { color: colors.primaryColor, lineHeight: 16 },
  free: { color: colors.greenFree },
});
