import { StyleSheet, View } from 'react-native';
import { AccountButton } from '#/components/account/AccountButton';
import { Checkbox } from '#/components/atoms/Checkbox';
import { ChoiceArea } from '#/components/atoms/ChoiceArea';
import { Icon } from '#/components/atoms/Icon';
import { Text } from '#/components/atoms/Text';
import { isolated } from '#/i18n/isolated';
import { useTranslation } from '#/i18n/useTranslation';
import { theme } from '#/theme/theme';
import { type CollectionPlace, isBrandStore, placeFacts } from './CollectionPlace';

const { colors } = theme;

interface Props {
  place: CollectionPlace;
  isFromBasket: boolean;
  mayBecomeDefault: boolean;
  isDefaultStore: boolean;
  onSelectStore: () => void;
  onSetDefaultStorePress: () => void;
}

/** The store or pickup point under Android's radio. */
export function ChosenStore({ place, isFromBasket, mayBecomeDefault, isDefaultStore, ...on }: Props) {
  const { t } = useTranslation('checkOut');
  const { name, address, hours } = placeFacts(place);
  return (
    <View style={styles.box}>
      <Icon name="tick" size={18} color={colors.green} style={styles.tick} />
      <View style={styles.column}>
        <View style={styles.head}>
          <Text type="regular" textType="bold" style={styles.name}>
            {name}
          </Text>
          <AccountButton
            type="link"
            title={t('change').toUpperCase()}
            titleStyle={{ color: isFromBasket ? colors.primaryColor : colors.black }}
            onPress={on.onSelectStore}
          />
        </View>
        <Text>{address}</Text>
        {!!hours && <Text isMuted>{`${t('workingHoursTitle').trimEnd()} ${isolated(hours)}`}</Text>}
        {mayBecomeDefault && isBrandStore(place) && !place.isDefault && (
          <ChoiceArea
            kind="checkbox"
            isChosen={isDefaultStore}
            style={styles.check}
            onPress={on.onSetDefaultStorePress}
          >
            <Checkbox selected={isDefaultStore} label={t('useAsDefaultStore')} />
          </ChoiceArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 10, padding: 12, paddingTop: 4, backgroundColor: colors.aliceBlue },
  tick: { marginTop: 10 },
  column: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  check: { marginTop: 12 },
});
