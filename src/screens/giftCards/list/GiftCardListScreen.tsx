import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AccountButton } from '#/components/account/AccountButton';
import { Text } from '#/components/atoms/Text';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { LinkState } from '#/components/molecules/LinkState';
import { ErrorRetryView } from '#/components/organisms/ErrorRetryView';
import { HardwareBackHandler } from '#/components/organisms/HardwareBackHandler';
import { PageFooter } from '#/components/page/PageFooter';
import { TitledPage } from '#/components/page/TitledPage';
import { GiftCardSelector } from '#/features/giftCard/GiftCardSelector';
import { useModel } from '#/features/modelSelector';
import { useTranslation } from '#/i18n/useTranslation';
import type { ScreenProps } from '#/navigation/AppNavigation';
import type { ParamsOf } from '#/navigation/ScreenParams';
import { theme } from '#/theme/theme';
import { GiftCardTotal } from '../GiftCardTotal';
import { StepHeader } from '../StepHeader';
import { DiscardGiftCardModal } from './DiscardGiftCardModal';
import { GiftCardRowView } from './GiftCardRowView';
import { useGiftCardList } from './useGiftCardList';

const { colors, layout } = theme;

const disabled = {
  disabled: true,
  containerStyle: { borderColor: colors.lightGray },
  containerDisabledStyle: { backgroundColor: colors.white, color: colors.mediumGray },
};

/** The gift-card basket. */
export function GiftCardListScreen({ navigation, route }: ScreenProps<ParamsOf<'GiftCardListScreen'>>) {
  const { t } = useTranslation('giftCard');
  const list = useGiftCardList(route.params.productCode ?? '');
  const isInFront = useIsInFront(list.isAsking);
  const entries = useModel(GiftCardSelector.giftCardList) ?? [];
  const isFull = entries.length === useModel(GiftCardSelector.giftCardMaxLimit);
  const isLoading = useSelector(GiftCardSelector.giftCardListLoading);
  const hasFailed = !!useSelector(GiftCardSelector.giftCardListError);
  return (
    <TitledPage isLoading={isLoading} isChanging={list.isDeleting}>
      <StepHeader state={LinkState.initial} onBack={list.askToLeave} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <AccountButton
          type="ghost"
          title={t('addAnotherGiftCard')}
          {...(isFull && disabled)}
          onPress={list.addAnother}
          testIdButton="btnAddAnotherGiftCard"
        />
        {hasFailed && entries.length === 0 && (
          <ErrorRetryView text={t('common:genericError')} onPress={list.reload} />
        )}
        {entries.length > 0 && (
          <HardwareBackHandler navigation={navigation} onBack={list.askToLeave}>
            <Text type="regular" textType="bold" accessibilityRole="header">
              {t('yourGiftCardTitle', { totalGiftCardCount: String(entries.length) })}
            </Text>
            {entries.map((entry) => (
              <GiftCardRowView
                key={entry.cartEntryNumber}
                entry={entry}
                onEdit={list.edit}
                onDelete={list.askToDelete}
              />
            ))}
          </HardwareBackHandler>
        )}
      </ScrollView>
      <PageFooter>
        <GiftCardTotal />
        <AccountButton
          title={t('proceedToPayment')}
          onPress={list.proceed}
          testIdButton="btnProceedToPayment"
          testIdTitle="txtProceedToPayment"
        />
      </PageFooter>
      <DiscardGiftCardModal
        isVisible={list.isAsking && isInFront}
        onDelete={list.confirmDeletion}
        onKeepIt={list.keep}
      />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 20, paddingHorizontal: layout.screenPadding, paddingVertical: 20 },
});
