import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/atoms/Button';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Icon } from '#/components/atoms/Icon';
import { TextLink } from '#/components/checkout/TextLink';
import { SnapCarousel } from '#/components/organisms/carousels/SnapCarousel';
import { useTranslation } from '#/i18n/useTranslation';
import type { StoreModel } from '#/models/StoreModel';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { PlatformUtils } from '#/utils/PlatformUtils';
import { ClickCollectStoreItem } from './ClickCollectStoreItem';
import type { StoreChoice } from './useStoreChoice';

const { colors, layout, viewport } = theme;
const cardWidth = Math.round(viewport.width * 0.8);

interface Props {
  stores: readonly StoreModel[];
  choice: StoreChoice;
  /** Whether the store that is selected already still has its button. */
  mayReselect: boolean;
  /** The selected store's card asks whether it shall become the default one. */
  asksForDefault: boolean;
  onStoreSelectPress: (rmsStoreCode: string) => void;
}

/** What lies over the map's lower end: a card for each store or, on iOS, that of the selected one alone. */
export function StoreCards({ stores, choice, mayReselect, asksForDefault, onStoreSelectPress }: Props) {
  const { t } = useTranslation('checkOut');
  const { selected, activeIndex, isDefaultStore } = choice;
  const isIOS = PlatformUtils.isIOS();

  if (isIOS && selected)
    return (
      <View style={[styles.card, styles.alone]}>
        <ClickCollectStoreItem
          store={selected}
          isSelected
          workingHoursTitle={t('workingHours')}
          addressNumberLines={3}
          workingHoursNumberLines={4}
          corner={
            <Icon
              name="clear"
              size={18}
              color={colors.mediumGray}
              accessibilityLabel={t('change')}
              onPress={choice.clear}
              {...AutomationUtils.testProps('btnClearStore')}
            />
          }
        />
        {asksForDefault && (
          <ChoiceArea kind="checkbox" isChosen={isDefaultStore} onPress={choice.toggleDefault}>
            <Checkbox textType="small" label={t('useAsMyDefaultCollectionStore')} selected={isDefaultStore} />
          </ChoiceArea>
        )}
      </View>
    );

  const SelectButton = isIOS ? Button : TextLink;
  return (
    <SnapCarousel
      key={choice.turn}
      data={stores}
      loop
      sliderWidth={viewport.width}
      itemWidth={cardWidth}
      slideStyle={styles.slide}
      firstItem={activeIndex}
      activeIndex={activeIndex}
      isPlaying={false}
      isScrollEnabled
      onSnap={choice.focus}
      onDragEnd={FunctionUtils.noop}
      testProps={{ ...AutomationUtils.testProps('viwStoreCards'), accessible: false }}
      renderItem={({ item, index }) => (
        <View style={styles.card}>
          <ClickCollectStoreItem
            store={item}
            isSelected={item === selected || item.isDefault}
            workingHoursTitle={t('workingHours')}
          />
          <View style={styles.buttonPlace}>
            {index === activeIndex && (mayReselect || item !== selected) && (
              <SelectButton
                size="small"
                textType="bold"
                title={t('selectStore').toUpperCase()}
                viewClassName={isIOS ? 'checkout:ctaButton' : undefined}
                testIdButton="btnSelectStore"
                onPress={() => onStoreSelectPress(item.rmsStoreCode)}
              />
            )}
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  slide: {
    width: cardWidth,
    justifyContent: 'flex-end',
    paddingHorizontal: 5,
    paddingTop: 6,
    paddingBottom: 12,
  },
  card: {
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.2)',
  },
  alone: { marginHorizontal: layout.screenPadding, marginBottom: 12 },
  // The cards keep their height as the button goes from one to the next.
  buttonPlace: { minHeight: 38 },
});
