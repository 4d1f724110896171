/*
 * Draws one of two layouts from what `usePincodeCheck` returns. While asking, the title stands
 * over a number field with a check link; once there is an answer, the field gives way to a link
 * for trying another pincode. The hook holds the text, the length check and the request, and this
 * component passes typing and presses on to it. The keyboard's submit key and the check link share
 * one handler, so both follow the same rules.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { AlertText } from '#/components/atoms/AlertText';
import { BrandLink } from '#/components/atoms/BrandLink';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { CheckPincodeViewState, usePincodeCheck } from './usePincodeCheck';

const { colors } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  /** Draws the glyph as the rows around this one do. */
  renderIcon: (name: 'delivery', testId: string) => ReactNode;
}

/** India's row about delivery: the estimate depends on the shopper's pincode. */
export function CheckPincodeView({ renderIcon }: Props) {
  const check = usePincodeCheck();
  // Success and refusal both count as answered and share a layout; a refusal differs by its red
  // title. That title is a polite live region, so Android's screen reader speaks the new words
  // without cutting off what it is saying.
  const isAsking = check.state === CheckPincodeViewState.DEFAULT;
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        {renderIcon('delivery', 'iDeliveryIcon')}
        <View style={styles.texts}>
          <Text
            type="small"
            textType="medium"
            accessibilityLiveRegion="polite"
            style={check.state === CheckPincodeViewState.ERROR && styles.red}
            {...testProps('txtPincodeTitle')}
          >
            {check.title}
          </Text>
          {!isAsking && (
            <BrandLink
              size="small"
              title={t('discovery:trydifferentPincode')}
              containerStyle={styles.flush}
              onPress={check.tryOtherPincodePress}
              testIdTitle="txtTryOtherPincode"
              testIdButton="btnTryOtherPincode"
            />
          )}
        </View>
      </View>
      {isAsking && (
        <View style={styles.entry}>
          <TextInput
            value={check.pincode}
            onChangeText={check.handleTextChange}
            onSubmitEditing={check.onSubmit}
            keyboardType="number-pad"
            placeholder={t('discovery:checkPincodePlaceHolder')}
            placeholderTextColor={theme.form.placeholderColor}
            style={styles.field}
            {...testProps('txtipPincodeEntry')}
          />
          {check.isWrongLength && (
            <AlertText type="smaller" style={styles.red} {...testProps('txtPincodeInvalidError')}>
              {t('discovery:checkPincodeInvalid')}
            </AlertText>
          )}
          <BrandLink
            title={t('discovery:checkPincodeButton')}
            textType="bold"
            containerStyle={styles.check}
            onPress={check.onSubmit}
            testIdTitle="txtCheckPincodeButton"
            testIdButton="btnCheckPincodeButton"
          />
        </View>
      )}
    </View>
  );
}

/**
 * In `field` the keys after the spread win over the same keys of the theme's text input. The field
 * takes the room left beside the check link, which keeps at least 90, and `minWidth: 0` lets it
 * shrink that far.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  header: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, alignItems: 'flex-start' },
  red: { color: colors.errorRed },
  flush: { paddingHorizontal: 0 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.lightgray,
    borderRadius: 2,
  },
  field: {
    ...theme.form.textInput,
    flex: 1,
    minWidth: 0,
    height: 48,
    paddingHorizontal: 12,
    color: colors.black,
  },
  check: { minWidth: 90 },
});
