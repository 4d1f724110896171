import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '#/alerts/AlertHelper';
import { AccountButton } from '#/components/account/AccountButton';
import { Image } from '#/components/atoms/Image';
import { Text } from '#/components/atoms/Text';
import { I18nService } from '#/i18n/I18nService';
import { useTranslation } from '#/i18n/useTranslation';
import { outsideLinks } from '#/platform/device/outsideLinks';
import { theme } from '#/theme/theme';
import { ConsignmentProgressBar } from './ConsignmentProgressBar';
import type { Progress } from './ConsignmentUtils';

interface Props {
  /** Its number among the order's shipments. */
  entry: number;
  progress: Progress;
  totalStatuses: readonly Progress[];
  /** Stands in the place of the steps. */
  ending?: string;
  consignmentTrackingId: string;
  consignmentTrackingUrl?: string;
  imageUrls?: readonly string[];
}

async function track(url: string): Promise<void> {
  if ((await outsideLinks.canOpen(url)) && (await outsideLinks.open(url))) return;
  AlertHelper.inform('', I18nService.t('myAccount:urlLoadingError'));
}

export function ConsignmentTile({
  progress,
  totalStatuses,
  consignmentTrackingUrl = '',
  imageUrls = [],
  ...props
}: Props) {
  const { t } = useTranslation('myAccount');
  return (
    <View style={styles.tile}>
      {totalStatuses.length > 0 && (
        <ConsignmentProgressBar progress={progress} totalStatuses={totalStatuses} />
      )}
      {!!props.ending && (
        <Text textType="bold" style={styles.ending}>
          {props.ending}
        </Text>
      )}
      <View style={styles.facts}>
        <View accessible>
          <Text type="smaller" isMuted>
            {t('delivery')}
          </Text>
          <Text textType="bold">{props.entry}</Text>
        </View>
        <View style={styles.tracking}>
          <Text type="smaller" isMuted>
            {t('courierTracking')}
          </Text>
          <Text textType="bold" selectable>
            {props.consignmentTrackingId}
          </Text>
        </View>
        {!!consignmentTrackingUrl.trim() && (
          <AccountButton
            type="ghost"
            size="small"
            title={t('trackOrder')}
            onPress={() => track(consignmentTrackingUrl)}
          />
        )}
      </View>
      {imageUrls.length > 0 && (
        <View style={styles.pictures}>
          {imageUrls.map((uri, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two sizes of a product have one picture
            <Image key={place} source={{ uri }} width={50} height={50} resizeMode="cover" />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderWidth: 1, borderRadius: 4, borderColor: theme.colors.lightGray, overflow: 'hidden' },
  ending: { paddingHorizontal: 12, paddingVertical: 6, backgroundColor: theme.colors.snow },
  // In large letters the button goes below.
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 20, padding: 12 },
  tracking: { flexGrow: 1, flexShrink: 1 },
  pictures: { flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
});
