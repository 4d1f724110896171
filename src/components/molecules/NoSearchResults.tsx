import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';
import { Icon } from '../atoms/Icon';
import { Text } from '../atoms/Text';
import { Title } from '../atoms/Title';

const { colors } = theme;

interface Props {
  /** The words searched for. */
  searchItem: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a search without results says; shown in the catalogue only. */
export function NoSearchResults({ searchItem, containerStyle }: Props) {
  const { t } = useTranslation('discovery');
  const heading = `${t('cantFindLabel')}\n"${searchItem}"`;
  return (
    <ScrollView keyboardShouldPersistTaps="always" style={containerStyle}>
      <Icon
        name="search"
        size={96}
        color={colors.silverDark}
        style={styles.centered}
        {...AutomationUtils.testProps('icSearchBoxEnd')}
      />
      <Title
        type="small"
        textType="bold"
        numberOfLines={2}
        style={[styles.centered, { color: colors.jaguar }]}
        {...AutomationUtils.testProps('ttlCantFind')}
      >
        {heading}
      </Title>
      <Text
        type="regular"
        numberOfLines={2}
        style={[styles.centered, { color: colors.gray }]}
        {...AutomationUtils.testProps('txtTryAgain')}
      >
        {t('tryAgainLabel')}
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
