/*
 * Reduces a Monetate answer to the few details that each page acts on. The app actions of all
 * experiments are flattened into one list, narrowed to the page by `pageType`, and then searched
 * slot by slot with the helpers from `slotLookups`. The address page skips the narrowing and goes
 * by slot names alone. Where several actions fill one slot the first decides, and a slot that
 * nothing fills gives undefined rather than false.
 */
import { ObjectMapper } from '#/utils/ObjectMapper';
import { ABTestSlotNode as Slot } from './ABTestSlotNode';
import { AddressPageMonetateExperienceDetails } from './models/AddressPageMonetateExperienceDetails';
import { CartPageMonetateExperienceDetails } from './models/CartPageMonetateExperienceDetails';
import type { MonetateAppAction } from './models/MonetateAppAction';
import { MonetateFodelModel } from './models/MonetateFodelModel';
import { MonetateMetadata } from './models/MonetateMetadata';
import type { MonetateResponse } from './models/MonetateResponse';
import { PaymentPageMonetateExperinceDetails } from './models/PaymentPageMonetateExperinceDetails';
import { ShippingPageExperienceDetails } from './models/ShippingPageExperienceDetails';
import { Pages } from './Pages';
import { activeThresholdAction, appActionsOf, ctaMetadata, firstSlotAction } from './slotLookups';

/** The basket asks for its look under another spelling than for its rail. */
export const basketLookPage = 'basketPage';

/**
 * An undefined answer counts as one without actions, which `shipping` relies on. Several page
 * names may be given, and an action needs to match just one of them.
 */
const pageAppActions = (answer: MonetateResponse | undefined, ...pages: readonly string[]) =>
  appActionsOf(answer?.actions ?? []).filter(({ pageType }) => pages.includes(pageType));

function buttonLook(slot: string, appActions: readonly MonetateAppAction[]): MonetateMetadata | undefined {
  // `ctaMetadata` gives nothing for an action that is neither active nor visible, so such a button
  // has no look even if its metadata is filled.
  const metadata = ctaMetadata(slot, appActions);
  return metadata ? ObjectMapper.deserialize(MonetateMetadata, metadata) : undefined;
}

/** What an answer changes on each page; here a control group counts as a variant does. */
export const pageExperiences = {
  basket(answer: MonetateResponse) {
    // Actions under either spelling of the basket count, so both names must be passed here.
    const appActions = pageAppActions(answer, Pages.BASKET, basketLookPage);
    return new CartPageMonetateExperienceDetails({
      checkout: buttonLook(Slot.CheckoutNow, appActions),
      freeShippingCartDetails: activeThresholdAction(Slot.freeShippingProgress, appActions),
    });
  },

  payment(answer: MonetateResponse) {
    const appActions = pageAppActions(answer, Pages.Payment);
    // The buttons go through `buttonLook`, while the consent and Tabby flags copy `visible` as it
    // is. An undefined flag therefore means that no action fills the slot or that the action
    // leaves `visible` unset.
    return new PaymentPageMonetateExperinceDetails({
      submit: buttonLook(Slot.CTA_Button, appActions),
      submitCOD: buttonLook(Slot.CTA_Button_COD, appActions),
      buyNow: buttonLook(Slot.CTA_Buynow_Button, appActions),
      buyNowCOD: buttonLook(Slot.CTA_BuynowButton_COD, appActions),
      isEmailConsentEnabled: firstSlotAction(Slot.emailConsent, appActions)?.visible,
      isTabbyEnabled: firstSlotAction(Slot.Tabby, appActions)?.visible,
    });
  },

  address({ actions }: MonetateResponse) {
    // The slot is searched among the actions of every page type, so an action counts here
    // whichever page it names.
    const isVisible = (slot: string) => firstSlotAction(slot, appActionsOf(actions))?.visible;
    return new AddressPageMonetateExperienceDetails({
      simplifiedAreaSelector: isVisible(Slot.areaSelector),
      addressLine2: isVisible(Slot.AddressLine2),
      nearbyPlace: isVisible(Slot.addressIdField),
    });
  },

  shipping(answer: MonetateResponse | undefined) {
    // Only the page's first action is looked at. When there is none, or it has no slot id, the
    // fields come from an empty model, so the destructuring below never meets undefined.
    const [first] = pageAppActions(answer, Pages.Shipping);
    const { pageType, slotNodeId, metadata } = first?.slotNodeId ? first : new MonetateFodelModel();
    return new ShippingPageExperienceDetails({
      fodelUiVariantDetails: new MonetateFodelModel({ pageType, slotNodeId, metadata }),
    });
  },
};
