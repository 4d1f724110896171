import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { openProduct } from '#/links/openProduct';
import type { ProductDetail } from '#/models/ProductDetail';
import { useAppNavigation } from '#/navigation/AppNavigation';
import { routeInStack } from '#/navigation/RouteMap';
import { RouteNames } from '#/navigation/RouteNames';
import { ModalPlace } from '#/platform/views/Modal';
import { useOnFocus } from '../../hooks/useOnFocus';
import { ChoiceRules } from '../ChoiceRules';
import { NotifyMeSuccessModal } from '../notify/NotifyMeSuccessModal';
import { GroupedSizeSelectionModal } from '../pickers/GroupedSizeSelectionModal';
import { tellAdded } from '../tellAdded';
import { AddToBasketModalPLP } from './AddToBasketModalPLP';
import type { SheetProps } from './SheetProps';

const confirmationTime = 3000;

type Product = Pick<SheetProps, 'productId' | 'codesOnShow' | 'avgRating' | 'queryId'>;
type Step =
  | { readonly name: 'sheet' | 'sizeGuide'; readonly product: Product }
  | { readonly name: 'groupedSizes'; readonly product: Product; readonly variant: ProductDetail }
  | { readonly name: 'subscribed'; readonly email: string };

interface Options extends Pick<SheetProps, 'isBuyAgain'> {
  /** The screen's own confirmation, while it is in front; it is told to close three seconds later. */
  readonly onShowToast?: () => void;
  readonly onCloseToast?: () => void;
  /** Whether the drop-down of grouped sizes opens their list. */
  readonly hasGroupedSizes?: boolean;
}

/**
 * The add-to-basket sheet with all that belongs to it: spinner, size guide, grouped sizes, confirmations.
 * `open` keeps its identity; `view` stands last in the screen, whose content its spinner covers.
 */
export function useAddToBasketSheet(options: Options = {}) {
  const { onShowToast, onCloseToast } = options;
  const navigation = useAppNavigation();
  const [step, setStep] = useState<Step>();
  const toastTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A second tap finds the first one's sheet. A late word of an earlier sheet ends no later one.
  const open = useCallback(
    (productId: string, tile?: Pick<Product, 'avgRating' | 'queryId'>) => {
      if (!navigation.isFocused()) return; // a rail's product came after the shopper had left
      setStep((current) => current ?? { name: 'sheet', product: { ...tile, productId } });
    },
    [navigation],
  );
  const close = useCallback(() => setStep((current) => (current === step ? undefined : current)), [step]);

  // What is open would stay on top of whatever covers its screen. The sheet closes itself, once its product has come,
  // and comes back from the size guide.
  useEffect(
    () =>
      navigation.onBlur(() =>
        setStep((current) =>
          current?.name === 'sheet' || current?.name === 'sizeGuide' ? current : undefined,
        ),
      ),
    [navigation],
  );
  useOnFocus(() =>
    setStep((current) => (current?.name === 'sizeGuide' ? { ...current, name: 'sheet' } : current)),
  );

  useEffect(() => {
    if (step?.name !== 'subscribed') return;
    const timer = setTimeout(close, confirmationTime);
    return () => clearTimeout(timer);
  }, [step, close]);

  let view: ReactNode = null;
  if (step?.name === 'sheet') {
    const { product } = step;
    view = (
      <AddToBasketModalPLP
        {...product}
        isBuyAgain={options.isBuyAgain}
        onCloseModal={close}
        onShowToast={() => {
          if (!onShowToast || !navigation.isFocused()) return tellAdded();
          onShowToast();
          clearTimeout(toastTimer.current); // of a product whose confirmation was tapped away
          if (onCloseToast) toastTimer.current = setTimeout(onCloseToast, confirmationTime);
        }}
        isShowNotifyMeSuccessModal={(email) => {
          if (!navigation.isFocused()) return;
          // A late word closes no other product's sheet.
          setStep((current) => (current && current !== step ? current : { name: 'subscribed', email }));
        }}
        onSoldInPieces={() => {
          close();
          const { productId: code, queryId } = product;
          if (navigation.isFocused()) openProduct(navigation, { code, queryId });
        }}
        onSizeGuide={(html, codesOnShow) => {
          setStep({ name: 'sizeGuide', product: { ...product, codesOnShow } });
          navigation.navigate(routeInStack(navigation.stackId, RouteNames.htmlWebView), { html });
        }}
        onGSCDropDownPress={
          options.hasGroupedSizes
            ? (variant, codesOnShow) =>
                setStep({ name: 'groupedSizes', product: { ...product, codesOnShow }, variant })
            : undefined
        }
      />
    );
  } else if (step?.name === 'groupedSizes') {
    const { product } = step;
    const reopen = (picked?: string) =>
      setStep({
        name: 'sheet',
        product: picked ? { ...product, productId: picked, codesOnShow: undefined } : product,
      });
    view = (
      <GroupedSizeSelectionModal
        isModalVisible
        data={step.variant.extendedProductReference}
        selectedSize={ChoiceRules.selectedSizeName(step.variant)}
        onItemClick={({ code }) => reopen(code)}
        onCloseModal={() => reopen()}
        onBackPress={() => reopen()}
      />
    );
  } else if (step?.name === 'subscribed') {
    view = <NotifyMeSuccessModal isVisible userEmail={step.email} onCloseNotifyMeSuccess={close} />;
  }
  return { open, view: <ModalPlace content={step}>{view}</ModalPlace> };
}
