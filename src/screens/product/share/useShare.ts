import { AlertHelper } from '#/alerts/AlertHelper';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { I18nService } from '#/i18n/I18nService';
import type { ProductDetail } from '#/models/ProductDetail';
import { shareLink } from '#/platform/device/shareLink';
import { StringUtils } from '#/utils/StringUtils';
import { productEvents } from '../tracking/productEvents';
import { useTrack } from '../tracking/useTrack';

/** Shares the product in its chosen colour, the variant. */
export function useShare(product?: ProductDetail, variant?: ProductDetail): () => void {
  const track = useTrack();
  return useSingleRun(async () => {
    const tellFailure = () => AlertHelper.inform('', I18nService.t('common:genericError'));
    if (!product || !variant) return tellFailure();
    track(productEvents.shared(product));
    const link = StringUtils.stripUATCredentialsFromURLIfPresent(variant.shareProductUrl);
    await shareLink(I18nService.t('checkOut:share'), link).catch(tellFailure);
  }).run;
}
