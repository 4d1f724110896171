import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SearchProduct } from '#/features/search/models/SearchProduct';
import { I18nService } from '#/i18n/I18nService';
import type { DropdownOption } from '#/models/DropdownOption';
import { tapOnly } from '#/platform/look/tapOnly';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { AlertText } from '../atoms/AlertText';
import { BrandLink } from '../atoms/BrandLink';
import { Button } from '../atoms/Button';
import { Dropdown } from '../atoms/dropdown/Dropdown';
import { Image } from '../atoms/Image';
import { Text } from '../atoms/Text';
import { Touchable } from '../atoms/Touchable';
import { WithBoxShadow } from '../molecules/WithBoxShadow';
import { PriceTagWithBasePrice } from '../product/PriceTagWithBasePrice';
import { OutOfStockView } from '../purchase/OutOfStockView';
import { useFavouriteChoice } from './useFavouriteChoice';
import type { RowHandlers } from './useFavouriteRows';

const { colors, layout } = theme;
const { t } = I18nService;
const { testProps } = AutomationUtils;

interface Props {
  favourite: SearchProduct;
  handlers: RowHandlers;
  isWishlistInCart?: boolean;
}

/** One favourite, with what must be chosen before it can go into the basket. */
export const FavouriteListItem = memo(function FavouriteListItem(props: Props) {
  const { favourite, handlers, isWishlistInCart } = props;
  const choice = useFavouriteChoice(favourite, handlers);
  const isSoldOut = !favourite.inStock || choice.isOutOfStock;
  const dimmed = !favourite.inStock && styles.dimmed;
  const move = {
    title: t('discovery:MoveToBasket'),
    size: 'small',
    onPress: choice.moveToBasket,
    ignoresSecondTap: true,
    testIdButton: 'btnAddToBasket',
    testIdTitle: 'txtAddToBasket',
  } as const;

  return (
    <WithBoxShadow
      containerStyle={styles.place}
      innerViewStyle={styles.card}
      outerShadowTestId="viwOuterShadow"
      innerShadowTestId="viwInnerShadow"
    >
      <Touchable
        accessibilityRole="link"
        accessibilityLabel={favourite.name}
        testID="favIcon"
        onPress={tapOnly(() => handlers.onImagePress(favourite.id, favourite.name))}
      >
        <Image source={{ uri: favourite.imageSquare }} width={75} height={75} prefix="Image" style={dimmed} />
      </Touchable>
      <View style={styles.facts}>
        <View style={dimmed}>
          <Text type="small" isMuted {...testProps('txtConceptName')}>
            {favourite.getConceptName}
          </Text>
          <Text type="small" numberOfLines={2} {...testProps('txtProductName')}>
            {favourite.name}
          </Text>
        </View>
        <View style={styles.choices}>
          <Choice
            id="dpnSizeVariant"
            options={favourite.size.map((size) => size.toDropdownOption)}
            placeholder={t('common:selectSize')}
            value={choice.sizeValue}
            isDemanded={choice.basketClicked}
            onChoose={choice.chooseSize}
          />
          <Choice
            id="dpnCitySelection"
            options={choice.regions}
            placeholder={t('common:selectCity')}
            value={choice.selectedCity}
            isDemanded={choice.basketClicked}
            onChoose={choice.chooseCity}
          />
          <PriceTagWithBasePrice
            price={choice.price}
            wasPrice={choice.wasPrice}
            wasPriceTextSize="small"
            flexDirection="column"
            containerStyle={[styles.price, dimmed]}
          />
        </View>
        {isSoldOut && <OutOfStockView text={t('discovery:outOfStock')} />}
        {choice.showsSizeError && (
          <AlertText type="small" textType="bold" style={styles.error} {...testProps('txtSuccessMessage')}>
            {t('discovery:PleaseSelectSize')}
          </AlertText>
        )}
        {isWishlistInCart ? (
          <Button {...move} type="ghost" textType="bold" disabled={choice.isOutOfStock} />
        ) : (
          <View style={styles.links}>
            <BrandLink
              size="small"
              title={t('common:remove')}
              onPress={() => handlers.onRemovePress(favourite)}
              ignoresSecondTap
              testIdButton="btnRemove"
              testIdTitle="txtRemove"
            />
            {!isSoldOut && <BrandLink {...move} />}
          </View>
        )}
      </View>
    </WithBoxShadow>
  );
});

interface ChoiceProps {
  id: string;
  options: readonly DropdownOption[];
  placeholder: string;
  value: string;
  /** The shopper has tried to go on. */
  isDemanded: boolean;
  onChoose: (value: string) => unknown;
}

function Choice({ id, options, placeholder, value, isDemanded, onChoose }: ChoiceProps) {
  if (options.length === 0) return null;
  const frame = isDemanded && !value ? styles.missing : styles.frame;
  return (
    <View style={styles.choice} {...testProps(id)} accessible={false}>
      <Dropdown
        data={options}
        placeholder={placeholder}
        value={value}
        iosDropdownStyle={frame}
        androidContainerStyle={frame}
        onDonePress={(chosen) => onChoose(String(chosen))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: layout.screenPadding, marginVertical: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 12,
    borderRadius: 2,
    backgroundColor: colors.white,
  },
  dimmed: { opacity: 0.5 },
  facts: { flex: 1, gap: 8 },
  choices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  choice: { width: 148 },
  frame: { borderWidth: 1, borderColor: colors.silver },
  missing: { borderWidth: 1, borderColor: colors.errorRed },
  price: { marginStart: 'auto', alignItems: 'flex-end' },
  error: { color: colors.errorRed },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: -8,
    marginBottom: -4,
  },
});
