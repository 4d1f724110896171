import { useState } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { Text } from '#/components/atoms/Text';
import { ClosablePage } from '#/components/page/ClosablePage';
import { ConfigHelper } from '#/config/ConfigHelper';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';

const { colors, layout } = theme;

/** The areas to which delivery may take a few days more. */
export function DeliveryAreasScreen() {
  const { t } = useTranslation('checkOut');
  const [dataItems] = useState(ConfigHelper.getAreaList);
  return (
    <ClosablePage title={t('deliveryAreaTitle')}>
      <Text type="regular" textType="bold" style={[styles.line, styles.lead]}>
        {t('areaDelivery')}
      </Text>
      <SectionList
        sections={dataItems}
        initialNumToRender={24}
        keyExtractor={(name, index) => name + index}
        renderSectionHeader={({ section: { title } }) =>
          title ? (
            <Text type="large" textType="bold" role="heading" style={[styles.line, styles.group]}>
              {title}
            </Text>
          ) : null
        }
        renderItem={({ item, index }) => (
          <Text style={[styles.line, index % 2 === 0 && styles.shaded]}>{item}</Text>
        )}
      />
    </ClosablePage>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: layout.screenPadding, paddingVertical: 10 },
  lead: { paddingVertical: 16 },
  group: { color: colors.white, backgroundColor: colors.slateGray },
  shaded: { backgroundColor: colors.lightGray },
});
