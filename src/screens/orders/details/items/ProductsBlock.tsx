import { Fragment } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { OrderEntriesSectionList } from '#/components/order/OrderEntriesSectionList';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { orderLook } from '../../orderLook';
import { BlockHeading } from '../BlockHeading';
import type { OrderFacts } from '../OrderFacts';
import { SelectPickupAddressTile } from './SelectPickupAddressTile';
import type { CancelReturn } from './useCancelReturn';
import { useEntryActions } from './useEntryActions';

const openers = {
  cancel: { title: 'cancelItems', id: 'btnCancelItems' },
  return: { title: 'returnItems', id: 'btnReturnItems' },
} as const;

/** What was ordered, and the controls with which lines are cancelled or returned. */
export function ProductsBlock({ order, locale, flow }: OrderFacts & { flow: CancelReturn }) {
  const { t } = useTranslation('myAccount');
  const { openProductOf, resend } = useEntryActions(order.code);
  const { mode } = flow;
  return (
    <View>
      <View style={styles.heading}>
        <BlockHeading text={t('orderSummary')} />
        {!mode && (
          <View style={orderLook.row}>
            {flow.offered.map((offered, place) => (
              <Fragment key={offered}>
                {place > 0 && <View style={styles.rule} />}
                <AccountButton
                  type="link"
                  title={t(openers[offered].title)}
                  testIdButton={openers[offered].id}
                  onPress={() => flow.begin(offered)}
                />
              </Fragment>
            ))}
          </View>
        )}
      </View>
      {mode && (
        <ChoiceArea kind="checkbox" isChosen={flow.areAllTicked} style={styles.all} onPress={flow.toggleAll}>
          <Checkbox label={t('selectAll')} textType="small" selected={flow.areAllTicked} />
        </ChoiceArea>
      )}
      <OrderEntriesSectionList
        entries={order.entries}
        entriesByConcept={order.entriesByConcept}
        isCartTypeGiftCard={order.isCartTypeGiftCard}
        openInCancelReturnMode={!!mode}
        openedInMode={mode}
        reasonCodes={flow.reasonCodes}
        onCheckboxPress={flow.write}
        onReasonCodeUpdateWith={flow.write}
        onImagePressCallback={openProductOf}
        onResendPress={resend}
      />
      {mode && (
        <View style={styles.controls}>
          {mode === 'cancel' && (
            <Dropdown
              label={t('pleaseSelectAReason')}
              data={flow.reasonCodes}
              value={flow.cancelReason}
              placeholder={flow.cancelReason ? undefined : t('pleaseSelectAReason')}
              androidContainerStyle={theme.form.dropdownContainer}
              androidDropdownStyle={theme.form.androidDropdown}
              iosDropdownStyle={theme.form.iosDropdown as ViewStyle}
              onDonePress={(code) => flow.chooseCancelReason(String(code))}
            />
          )}
          {flow.needsPickUp && (
            <SelectPickupAddressTile
              isdCode={locale.isdCode}
              selectedId={flow.pickUpAddress}
              onSelectedPickUpAddress={flow.choosePickUpAddress}
            />
          )}
          <AccountButton
            title={t(mode === 'return' ? 'returnSelectedItems' : 'cancelSelectedItems')}
            testIdButton="btnSendCancelReturn"
            onPress={flow.send}
          />
          <AccountButton type="ghost" title={t('neverMind')} onPress={flow.leave} />
        </View>
      )}
    </View>
  );
}

const { lightGray } = theme.colors;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 38,
  },
  rule: { width: 1, height: 16, backgroundColor: lightGray },
  all: { paddingVertical: 12, borderTopWidth: 1, borderBottomWidth: 1, borderColor: lightGray },
  controls: { gap: 12, marginTop: 16 },
});
