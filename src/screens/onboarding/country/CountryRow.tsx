import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Divider } from '#/components/atoms/Divider';
import type { LocaleRecord } from '#/config/language';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { CountryLanguageCell } from './CountryLanguageCell';

interface Props {
  index: number;
  logo: ImageSourcePropType | undefined;
  textLeft: string;
  textRight: string;
  borderLeft: boolean;
  borderRight: boolean;
  country: string;
  onPress: (selection: LocaleRecord) => void;
}

/** A country: the first cell takes it in the language of the layout, the second in the other one. */
export function CountryRow({
  index,
  logo,
  textLeft,
  textRight,
  borderLeft,
  borderRight,
  country,
  onPress,
}: Props) {
  const [first, second] = I18nService.isRTL ? (['ar', 'en'] as const) : (['en', 'ar'] as const);
  return (
    <View style={styles.row} {...AutomationUtils.testProps(`CountryRow${index}`)} accessible={false}>
      <View style={styles.half} {...AutomationUtils.testProps(`CLWIEnglish_${index}`)} accessible={false}>
        <CountryLanguageCell
          index={index}
          source={logo}
          text={textLeft}
          prefix="en"
          direction="row"
          border={borderLeft}
          onPress={() => onPress({ country, language: first })}
        />
        <Divider />
      </View>
      <View style={styles.half} {...AutomationUtils.testProps(`CLWIArabic_${index}`)} accessible={false}>
        <CountryLanguageCell
          index={index}
          source={logo}
          text={textRight}
          prefix="ar"
          direction="row-reverse"
          border={borderRight}
          onPress={() => onPress({ country, language: second })}
        />
        <Divider />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
});
