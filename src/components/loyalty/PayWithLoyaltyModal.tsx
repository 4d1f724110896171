import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import type { LoyaltyInfo } from '#/features/cart/models/LoyaltyInfo';
import { LoyaltyUtils } from '#/features/loyalty/LoyaltyUtils';
import type { Locale } from '#/i18n/Locale';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { fieldName } from '#/platform/views/fieldName';
import { Slider } from '#/platform/views/Slider';
import { theme } from '#/theme/theme';
import { AlertText } from '../atoms/AlertText';
import { Button } from '../atoms/Button';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';
import { FontUtils } from '../forms/FontUtils';
import { BottomSheet } from '../organisms/BottomSheet';
import { pointsChoice } from './pointsChoice';

const { colors } = theme;
const { testProps } = AutomationUtils;

interface Props {
  info: LoyaltyInfo;
  locale: Locale;
  isVisible: boolean;
  isBusy: boolean;
  onCloseModal: () => void;
  onClickApply: (points: number) => void;
}

/** The sheet for choosing how many points to spend. Each opening begins with what the cart then holds. */
export const PayWithLoyaltyModal = (props: Props) => (
  <BottomSheet visible={props.isVisible} onClose={props.onCloseModal}>
    <ScrollView keyboardShouldPersistTaps="handled" alwaysBounceVertical={false}>
      <Choice {...props} key={String(props.isVisible)} />
    </ScrollView>
  </BottomSheet>
);

function Choice({ info, locale, isBusy, onCloseModal, onClickApply }: Props) {
  const { t } = useTranslation('checkOut');
  const [choice, setChoice] = useState(() => pointsChoice.ofCart(info));
  const loyaltyId = LoyaltyUtils.getLoyaltyId(info.loyaltyID);
  const loyaltyText = LoyaltyUtils.getLoyaltyText(info.loyaltyID);
  const balance = info.totalAvailablePoints;
  return (
    <View style={styles.sheet}>
      <View>
        <Text type="large" textType="bold" role="heading" {...testProps('txtPayWith')}>
          {t('payWith')} {loyaltyId}
        </Text>
        <Text isMuted {...testProps('txtTotalBalance')}>
          {t('yourTotalBalance', {
            totalAvailablePoints: balance,
            loyaltyText: LoyaltyUtils.getLoyaltyText(info.loyaltyID, balance),
          })}
        </Text>
      </View>
      <View style={styles.pair}>
        <Field
          label={loyaltyText}
          ids={['txtLoyaltyText', 'txtBurnPointValue']}
          keyboardType="number-pad"
          value={String(choice.burnPoints)}
          onChangeText={(text) => setChoice(pointsChoice.pointsTyped(info, choice, text))}
        />
        <Icon
          name="equal-sign"
          size={16}
          color={colors.coolGray}
          style={styles.equals}
          {...testProps('icoEqual')}
        />
        <Field
          label={locale.getCurrencySymbol()}
          ids={['txtCurrency', 'txtBurnValue']}
          keyboardType="decimal-pad"
          value={choice.burnValues}
          onChangeText={(text) => setChoice(pointsChoice.moneyTyped(info, choice, text))}
        />
      </View>
      {choice.errorField && (
        <AlertText style={styles.error} {...testProps('txtErrorMsg')}>
          {t('balanceExceeds', { loyaltyId })}
        </AlertText>
      )}
      <Slider
        value={choice.burnPoints}
        most={info.maxRedeemablePoints}
        color={colors.primaryColor}
        name={loyaltyText}
        testID="slider"
        onChange={(position) => setChoice(pointsChoice.slid(info, position))}
      />
      <View style={styles.pair}>
        <View style={styles.half}>
          <Button type="ghost" title={t('common:cancel')} onPress={onCloseModal} testIdButton="btnCancel" />
        </View>
        <View style={styles.half}>
          <Button
            title={t('common:apply')}
            textType="bold"
            viewClassName={isBusy ? undefined : 'checkout:ctaButton'}
            disabled={isBusy}
            onPress={() => onClickApply(choice.burnPoints)}
            testIdButton="btnApply"
          />
        </View>
      </View>
    </View>
  );
}

const Field = ({
  label,
  ids,
  ...input
}: TextInputProps & { label: string; ids: readonly [string, string] }) => (
  <View style={styles.half}>
    <Text style={theme.form.formLabel} {...testProps(ids[0])}>
      {label}
    </Text>
    <TextInput
      maxLength={10}
      selectTextOnFocus
      {...fieldName(label)}
      style={[theme.form.input, FontUtils.chooseFontStyle({})]}
      {...testProps(ids[1])}
      {...input}
    />
  </View>
);

const styles = StyleSheet.create({
  sheet: { padding: theme.layout.screenPadding, paddingTop: 24, gap: 16 },
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  half: { flex: 1 },
  equals: { marginBottom: 16 },
  error: { color: colors.tomato },
});
