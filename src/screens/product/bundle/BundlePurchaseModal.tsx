/*
 * Shows the open bundle as a scrolling list of rows above a footer with the price and the basket
 * button. The choices live in useBundleRows, which hands each row its controls; opening, closing
 * and adding belong to the purchase that the caller holds. A press on the button goes to
 * choices.onAddAllToBasket, which calls purchase.add once no size is missing. The footer swaps the
 * price for a warning as long as choices.canAdd is false.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AlertText } from '#/components/atoms/AlertText';
import { buttonCase } from '#/components/atoms/buttonCase';
import { Divider } from '#/components/atoms/Divider';
import { StatusBarView } from '#/components/atoms/StatusBarView';
import { ModalNavToolbar } from '#/components/molecules/ModalNavToolbar';
import { SpinnerOverlay } from '#/components/organisms/SpinnerOverlay';
import { PageFooter } from '#/components/page/PageFooter';
import { displayAmount } from '#/i18n/displayAmount';
import { I18nService } from '#/i18n/I18nService';
import { useCurrency } from '#/i18n/useCurrency';
import { Modal } from '#/platform/views/Modal';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { BuyButton } from '../parts/BuyButton';
import { SectionHeading } from '../parts/SectionHeading';
import { BundleItemRow } from './BundleItemRow';
import type { Destination } from './BundleRules';
import type { Bundle } from './bundleOf';
import { DiscountedBundlePrice } from './DiscountedBundlePrice';
import type { BundlePurchase } from './useBundlePurchase';
import { useBundleRows } from './useBundleRows';

const { colors, layout } = theme;
const { t } = I18nService;

interface Props {
  bundle: Bundle;
  /**
   * Held outside the modal, so an add that is running keeps its state when the modal closes.
   */
  purchase: BundlePurchase;
  /**
   * Read when the rows are first made and again at each choice of a colour or size, as stock may
   * depend on the warehouse.
   */
  to: Destination;
  onCmsRailPress: (code: string, name: string) => void;
}

/** The bundle over the whole screen: a colour and a size for each product, and one button for all. */
export const BundlePurchaseModal = (props: Props) => (
  <Modal
    animationType="slide"
    visible={props.purchase.isOpen}
    onRequestClose={props.purchase.close}
    aria-label={t('checkOut:seeDetailsAndPurchase')}
  >
    <OpenBundle {...props} />
  </Modal>
);

/**
 * A component of its own, so that the hooks holding the choices belong to the modal's content and
 * not to the component that stays on the page. Rows are keyed by the original product's id, which
 * a change of colour leaves alone, so a row is not remounted by it.
 */
function OpenBundle({ bundle, purchase, to, onCmsRailPress }: Props) {
  const currency = useCurrency();
  // purchase.add receives the rows as they stand at the press, so the request matches the screen.
  const choices = useBundleRows(bundle, to, purchase.add);
  // On Android the toolbar gets the primary colour as its background; elsewhere the style is
  // false, which React Native ignores.
  const isAndroid = PlatformUtils.isAndroid();
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <StatusBarView />
      <ModalNavToolbar
        containerStyle={isAndroid && styles.androidBar}
        iconColor={colors.white}
        onClosePress={purchase.close}
      />
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.list}>
          <SectionHeading>
            {t('common:discountedBundleTitle', {
              currency,
              value: displayAmount(currency, bundle.savePrice || ''),
            })}
          </SectionHeading>
          {choices.rows.map((row, place) => (
            <Fragment key={row.product.id}>
              {place > 0 && <Divider />}
              <BundleItemRow
                row={row}
                to={to}
                controls={choices.controlsOf(row, place)}
                isBusy={choices.isBusy}
                isBasketPressed={choices.marksMissingSizes}
                onOpen={() => {
                  // The modal covers the whole screen, so it has to go before the product's page
                  // is opened; otherwise it would lie over that page.
                  purchase.close();
                  onCmsRailPress(row.product.id, row.product.name);
                }}
              />
            </Fragment>
          ))}
        </ScrollView>
        <PageFooter>
          {choices.canAdd ? (
            <DiscountedBundlePrice bundle={bundle} />
          ) : (
            <AlertText type="small" textType="bold" style={styles.warning}>
              {t('checkOut:selectInStockSizeAndColor')}
            </AlertText>
          )}
          <BuyButton
            title={buttonCase(t('checkOut:addAllToBasket'))}
            disabled={!choices.canAdd}
            onPress={choices.onAddAllToBasket}
          />
        </PageFooter>
        <SpinnerOverlay visible={choices.isBusy || purchase.isAdding} />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  androidBar: { backgroundColor: colors.primaryColor },
  list: { paddingHorizontal: layout.screenPadding },
  warning: { color: colors.tomato },
});
