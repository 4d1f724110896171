import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { displayPrice } from '#/i18n/displayPrice';
import { useCurrency } from '#/i18n/useCurrency';
import { useTranslation } from '#/i18n/useTranslation';
import { Images } from '#/theme/Images';
import { ImageUtils } from '#/theme/ImageUtils';
import { theme } from '#/theme/theme';

const { colors, layout } = theme;

interface Props {
  showsStores: boolean;
  showsStations: boolean;
  /** Of collecting at a station. */
  cost: number;
  onToggle: (kind: 'showsStores' | 'showsStations') => void;
}

/** A tick box for the brand's stores and one for the partner's stations. */
export function KindFilter({ cost, onToggle, ...shows }: Props) {
  const { t } = useTranslation('fodel');
  const currency = useCurrency();
  const box = (kind: keyof typeof shows, label: string, price: string, icon: ImageSourcePropType) => (
    <ChoiceArea kind="checkbox" isChosen={shows[kind]} style={styles.half} onPress={() => onToggle(kind)}>
      <Checkbox
        selected={shows[kind]}
        secondaryIcon={icon}
        secodIconStyle={styles.icon}
        containerStyle={styles.box}
        labelView={
          <View style={styles.words}>
            <Text textType="medium" maxFontSizeMultiplier={theme.viewport.barLetterScale}>
              {label}
            </Text>
            {cost !== 0 && (
              <Text
                type="smaller"
                maxFontSizeMultiplier={theme.viewport.barLetterScale}
                isMuted
              >{`(${price})`}</Text>
            )}
          </View>
        }
      />
    </ChoiceArea>
  );
  return (
    <View style={styles.row}>
      {box(
        'showsStores',
        t('stores'),
        t('freeText').toUpperCase(),
        ImageUtils.getCNCIconBasedOnConcept(false),
      )}
      <View style={styles.rule} />
      {box(
        'showsStations',
        t('pickUpPoints'),
        `+${displayPrice(currency, cost)}`,
        Images.fodelStoreIconNoShadow,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: layout.screenPadding, paddingBottom: 8 },
  half: { flex: 1, minHeight: 40, justifyContent: 'center' },
  box: { alignItems: 'center', gap: 8 },
  icon: { width: 22, height: 22 },
  words: { flexShrink: 1 },
  rule: { width: 1, backgroundColor: colors.lightGray },
});
