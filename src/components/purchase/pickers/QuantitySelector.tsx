import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { I18nService } from '#/i18n/I18nService';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { Icon } from '../../atoms/Icon';
import { Text } from '../../atoms/Text';
import { StockRules, type Warehouse } from '../StockRules';
import { QuantityStep } from './QuantityStep';
import { StockText } from './StockText';
import { type Stepping, stepUpRefusal } from './stepUpRefusal';

const { colors } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props extends Stepping, Warehouse {
  updateQuantity: (quantity: number) => void;
  /** The brand's name, which heads a refusal. */
  concept: string;
}

/** How many to buy, under a line that tells the stock. */
export function QuantitySelector(props: Props) {
  const { quantity, updateQuantity } = props;
  const level = StockRules.inForce(props.stock.stockLevel, props);
  const isSoldOut = level < 1;

  function increase() {
    const refusal = stepUpRefusal(props);
    if (refusal === undefined) return updateQuantity(quantity + 1);
    const message =
      refusal === 'size'
        ? t('discovery:PleaseSelectSize')
        : t('discovery:maximumAllowed', { totalQuantity: refusal });
    AlertHelper.inform(props.concept, message);
  }

  return (
    <View style={styles.selector}>
      <View style={styles.heading}>
        <Text type="small" isMuted {...testProps('txtQuantityTitle')}>
          {t('myAccount:quantity').trim()}
        </Text>
        {isSoldOut && <Icon name="cancel" size={15} color={colors.tomato} {...testProps('icoCancel')} />}
        <StockText
          level={level}
          isRed={isSoldOut || (PlatformUtils.isAndroid() && StockRules.isLow(level))}
        />
      </View>
      <View style={styles.stepper}>
        <QuantityStep
          name="Reduce"
          disabled={isSoldOut || quantity <= 1}
          onPress={() => updateQuantity(quantity - 1)}
        />
        <Text
          type="regular"
          accessibilityLiveRegion="polite"
          style={isSoldOut && styles.faint}
          {...testProps('txtQuantity')}
        >
          {String(isSoldOut ? 0 : quantity).padStart(2, '0')}
        </Text>
        <View {...testProps('btnIncrease')} accessible={false}>
          <QuantityStep name="Increase" disabled={isSoldOut} onPress={increase} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  stepper: {
    width: 185,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 2,
  },
  faint: { color: colors.lightGrayTwo },
});
