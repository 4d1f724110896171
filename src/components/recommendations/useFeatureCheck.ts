import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Action } from '#/features/actionCreators';
import type { FeatureRequest } from '#/features/recommendations/RecommendationActions';

/**
 * Whether the shopper is to see a feature on this page; false until the experience service says so. `check` is
 * `getDynamicSuggestionsPDPABTestingData` or `getABTestBundleDiscountRequest`. Nothing is asked without a page.
 */
export function useFeatureCheck(
  check: (request: FeatureRequest) => Action,
  pageType: string | undefined,
): boolean {
  const dispatch = useDispatch();
  const [grantedPages, setGrantedPages] = useState<readonly string[]>([]);
  useEffect(() => {
    if (!pageType) return;
    const callback = () => setGrantedPages((pages) => [...pages, pageType]);
    dispatch(check({ abTestData: { pageType }, callback }));
  }, [dispatch, check, pageType]);
  return !!pageType && grantedPages.includes(pageType);
}
