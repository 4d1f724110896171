import type { Store } from 'redux';
import { ask } from '#/features/ask';
import type { WithSharedProduct } from '#/features/product/ownProductStore';
import { ProductActions } from '#/features/product/ProductActions';
import { ProductSelector } from '#/features/product/ProductSelector';

/** The guide's HTML or why there is none; neither when another product has been opened meanwhile. */
export async function loadSizeGuide(
  { dispatch, getState }: Store<WithSharedProduct>,
  sizeGuideCode: string,
): Promise<{ readonly html?: string; readonly failure?: string }> {
  const outcome = await ask<{ html?: string; failure?: string }>(dispatch, (told) =>
    ProductActions.getSizeGuide({
      sizeGuideCode,
      onCallback: () => told({ html: ProductSelector.getSizeGuide(getState())?.sizeGuideText }),
      onFailure: (failure) => told({ failure }),
    }),
  );
  return outcome ?? {};
}
