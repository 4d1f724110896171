import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { useIsInFront } from '#/components/hooks/useIsInFront';
import { TabbyInfoModal } from '#/components/organisms/TabbyInfoModal';
import { PaymentModeTile } from '#/components/payment/PaymentModeTile';
import type { BillingDetails } from '#/features/payment/models/BillingDetails';
import type { KeyValueObject } from '#/features/payment/models/KeyValueObject';
import { PaymentUtils } from '#/features/payment/PaymentUtils';
import { isTabbyMode, paymentModes as modes } from '#/features/payment/paymentModes';
import { wayToPay } from '#/features/payment/waysToPay';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { CvvField } from './CvvField';
import { InstallmentPlanList } from './InstallmentPlanList';
import type { ModeTile } from './modeTiles';
import type { PayMode } from './usePayMode';

interface Props {
  tiles: readonly ModeTile[];
  billing: BillingDetails;
  choice: PayMode;
  currency: string;
  /** Stays under each tile that takes a new card, and keeps what was typed while another way to pay is selected. */
  cardForm(tile: ModeTile): ReactNode;
  /** By the step's spinner. */
  isCovered: boolean;
  onTabbyInfoClick(code: string): void;
  onEmiInfoClick(): void;
}

export function PaymentModeList({ tiles, billing, choice, currency, cardForm, ...props }: Props) {
  const { t } = useTranslation('common');
  const [infoLink, setInfoLink] = useState<string>();
  const isInFront = useIsInFront();
  const promotion = billing.cart?.cardPromotionMessage ?? '';

  function infoOf({ code, infoLink: link, selected, takesNewCard }: ModeTile) {
    const explainsEmi =
      PlatformUtils.isIOS() && selected && takesNewCard && billing.installmentEligibleData?.cartEligibility;
    if (!link && !explainsEmi) return undefined;
    const openLink = () => {
      setInfoLink(link);
      props.onTabbyInfoClick(code);
    };
    return (
      <Icon
        name="Info-circle"
        size={18}
        color={theme.colors.mediumGray}
        accessibilityLabel={t('details')}
        onPress={link ? openLink : props.onEmiInfoClick}
        {...AutomationUtils.testProps(`icoPaymentInfo_${code}`)}
      />
    );
  }

  const picker = (name: 'bank' | 'wallet', items: readonly KeyValueObject[]) =>
    items.length > 0 && (
      <Dropdown
        data={items.map(({ key, value }) => ({ label: key, value }))}
        placeholder={t('select')}
        value={choice[name]}
        iosDropdownStyle={theme.form.iosDropdown as ViewStyle}
        onDonePress={(value) => choice.enter({ [name]: String(value) })}
      />
    );

  function detailsOf(tile: ModeTile): ReactNode {
    const { code, card, disabled, selected, takesNewCard } = tile;
    if (!selected && !takesNewCard) return null;
    const needs = wayToPay(code)?.needs;
    if (needs === 'bank') return picker('bank', billing.supportedNetBanks);
    if (needs === 'wallet') return picker('wallet', billing.supportedWallets);
    if (!card && !takesNewCard) return null;
    return (
      <>
        {card ? (
          <CvvField
            cardType={card.cardType?.code ?? ''}
            cvv={choice.cvv}
            disabled={disabled}
            isCovered={props.isCovered}
          />
        ) : (
          cardForm(tile)
        )}
        {card && promotion.length > 1 && <Text style={styles.promotion}>{`• ${promotion}`}</Text>}
        {selected && (
          <InstallmentPlanList
            details={choice.instalments}
            currency={currency}
            planCode={choice.planCode}
            onChoose={(planCode) => choice.enter({ planCode })}
          />
        )}
      </>
    );
  }

  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {tiles.map((tile) => {
        const { code, card, selected, takesNewCard } = tile;
        const id = card ? `toSavedCard_${card.id}` : `toPaymentMode_${code}`;
        const isShowCardForm = selected && takesNewCard;
        return (
          <PaymentModeTile
            key={id}
            testId={id}
            title={tile.title}
            name={tile.name}
            subtitle={tile.subtitle}
            icon={PaymentUtils.getPaymentModeImage(card ? (card.cardType?.code ?? '') : code)}
            iconName={card?.cardType?.name}
            selected={selected}
            disabled={tile.disabled}
            isShowCardForm={isShowCardForm}
            isCreditCard={code === modes.CREDIT_CARD}
            isTabby={isTabbyMode(code)}
            isBenefit={code === modes.BENEFIT}
            info={infoOf(tile)}
            // The card that is typed in is chosen already: that saves a call.
            onPressPayment={() => !isShowCardForm && choice.choose(code, card)}
          >
            {detailsOf(tile)}
          </PaymentModeTile>
        );
      })}
      {!!infoLink && (
        <TabbyInfoModal
          isTransparent
          isVisible={isInFront}
          modalAnimationType="fade"
          url={infoLink}
          isClosed={() => setInfoLink(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 10 }, promotion: { color: theme.colors.jade } });
