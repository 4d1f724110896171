import { StyleSheet, View } from 'react-native';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Text } from '#/components/atoms/Text';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { useTheme } from '#/theme/useTheme';
import { Heading } from '../layouts/Heading';
import type { Mode } from './modeRules';

const tabs = [
  ['store', 'clickAndCollect'],
  ['home', 'homeDelivery'],
] as const;

export function TwoTabs({ mode, onChoose }: { mode?: Mode; onChoose: (mode: Mode) => void }) {
  const { t } = useTranslation('checkOut');
  const { componentColor } = useTheme().color.getAllColor;
  return (
    <View style={styles.header}>
      <Heading title={t('selectShippingMethod')} />
      <View role="tablist" style={styles.row}>
        {tabs.map(([tab, title]) => {
          const isChosen = tab === mode;
          return (
            <ChoiceArea
              key={tab}
              kind="tab"
              isChosen={isChosen}
              style={[styles.tab, isChosen && componentColor('checkout:ctaGhost')]}
              onPress={() => onChoose(tab)}
            >
              <Text
                textType={isChosen ? 'bold' : 'normal'}
                viewClassName={isChosen ? 'checkout:ctaText' : undefined}
                style={styles.label}
              >
                {t(title)}
              </Text>
            </ChoiceArea>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: theme.layout.screenPadding, paddingTop: 16, paddingBottom: 8 },
  row: { flexDirection: 'row', gap: 12 },
  tab: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2,
    borderColor: theme.colors.silver,
  },
  label: { textAlign: 'center' },
});
