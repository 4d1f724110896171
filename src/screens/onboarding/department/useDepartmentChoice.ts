import { useCallback, useEffect, useState } from 'react';
import { bannersOf } from '#/components/cms/banners/bannersOf';
import { ConfigHelper } from '#/config/ConfigHelper';
import { CmsPageService } from '#/features/home/CmsPageService';
import type { CMSComponent } from '#/features/home/models/CMSComponent';
import { ApiClientError } from '#/http/ApiClientError';
import { I18nService } from '#/i18n/I18nService';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { logger } from '#/utils/logger';

function pageId(): string {
  const isOwnPage = ConfigHelper.isConceptVorn() && !ConfigHelper.isAmplienceOnboardingEnabled();
  return `${ConfigHelper.getSiteId()}-${isOwnPage ? 'vnPrelandingPage' : 'PrelandingPage'}`;
}

async function loadCarousels(): Promise<readonly CMSComponent[]> {
  const { slots } = await CmsPageService.getOnBoardingCmsPage(pageId());
  const slot = ConfigHelper.isAmplienceOnboardingEnabled()
    ? slots.find(({ components }) => components.length > 0)
    : slots[0];
  return slot?.components.filter(({ type }) => type === 'TVGTrendingCarouselComponent') ?? [];
}

/** Whether a tap on the carousel can lead into the shop. */
const leadsOn = (component: CMSComponent): boolean =>
  component.enableShopAllButton || bannersOf(component).length > 0;

/** The departments that the storefront offers at the first run. */
export function useDepartmentChoice() {
  const [isLoading, setLoading] = useState(true);
  const [error, setError] = useState('');
  const [carousels, setCarousels] = useState<readonly CMSComponent[]>([]);

  const load = useCallback(async () => {
    setError('');
    setLoading(true);
    try {
      setCarousels(await loadCarousels());
    } catch (failure) {
      logger.warn('The departments did not load', failure);
      const message = failure instanceof ApiClientError && failure.message;
      setError(message || I18nService.t('common:genericError'));
    }
    setLoading(false);
  }, []);

  useEffect(() => {
    const open = async () => {
      // Whoever chooses a department needs no introduction to the shop any more.
      await LocalStorage.set(LocalStorageKeys.USPWalkThroughScreen, true);
      await LocalStorage.set(LocalStorageKeys.IS_FEATURE_ONBOARDING_DONE, true);
      await load();
    };
    open();
  }, [load]);

  return { isLoading, error, carousels, hasChoice: carousels.some(leadsOn), load };
}
