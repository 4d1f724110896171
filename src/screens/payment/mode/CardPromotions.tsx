import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { htmlParagraphs } from '#/components/molecules/htmlParagraphs';
import type { CardPromo } from '#/features/payment/models/CardPromo';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { CardInfoModal } from './CardInfoModal';

/** What banks offer to those who pay with their cards. */
export function CardPromotions({ promotions = [] }: { promotions?: readonly CardPromo[] }) {
  const [opened, setOpened] = useState<CardPromo>();
  const isInFront = useIsInFront();
  return (
    <>
      {promotions.map((promotion) => (
        <View key={promotion.description} style={styles.row}>
          <Text style={styles.text}>{`• ${promotion.description}`}</Text>
          {htmlParagraphs(promotion.tooltipDescription).length > 0 && (
            <Icon
              name="Info-circle"
              size={18}
              color={theme.colors.mediumGray}
              accessibilityLabel={I18nService.t('common:details')}
              onPress={() => setOpened(promotion)}
              {...AutomationUtils.testProps('icoCardPromotion')}
            />
          )}
        </View>
      ))}
      {opened && (
        <CardInfoModal
          isModalVisible={isInFront}
          infoDescription={opened.tooltipDescription}
          onCloseModal={() => setOpened(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, color: theme.colors.jade },
});
