import type { ComponentType } from 'react';
import { BenefitsSection } from '../benefits/BenefitsSection';
import { BundleSection } from '../bundle/BundleSection';
import { CitySection } from '../choice/CitySection';
import { GroupedSizeSection } from '../choice/GroupedSizeSection';
import { QuantitySection } from '../choice/QuantitySection';
import { VariantsSection } from '../choice/VariantsSection';
import { SameDaySection } from '../delivery/SameDaySection';
import { GallerySection } from '../gallery/GallerySection';
import { StripsSection } from '../gallery/StripsSection';
import { FeaturesSection } from '../overview/FeaturesSection';
import { OverviewSection } from '../overview/OverviewSection';
import { BuyNowSection } from '../purchase/BuyNowSection';
import { NotifyMeSection } from '../purchase/NotifyMeSection';
import { CollectionSection } from '../rails/CollectionSection';
import { RecommendationsSection } from '../rails/RecommendationsSection';
import { ReviewsSection } from '../reviews/ReviewsSection';
import { SetSection } from '../set/SetSection';
import { SuggestionsSection } from '../suggestions/SuggestionsSection';
import { DeliverySection } from '../summary/DeliverySection';
import { DividerSection } from '../summary/DividerSection';
import { PaymentLogosSection } from '../summary/PaymentLogosSection';
import { PriceSection } from '../summary/PriceSection';
import { PromotionSection } from '../summary/PromotionSection';
import { SocialProofingSection } from '../summary/SocialProofingSection';
import { TitleSection } from '../summary/TitleSection';
import type { SectionProps } from '../useProductPage';
import type { SectionName } from './sectionsOf';

/** Who draws what. The order is `sectionsOf`'s. */
export const sectionViews: Record<SectionName, ComponentType<SectionProps>> = {
  // Look
  strips: StripsSection,
  gallery: GallerySection,
  title: TitleSection,
  price: PriceSection,
  divider: DividerSection,

  // Choose and buy
  variants: VariantsSection,
  groupedSize: GroupedSizeSection,
  city: CitySection,
  quantity: QuantitySection,
  notifyMe: NotifyMeSection,
  buyNow: BuyNowSection,
  bundle: BundleSection,
  set: SetSection,

  // Learn
  delivery: DeliverySection,
  benefits: BenefitsSection,
  promotion: PromotionSection,
  sameDay: SameDaySection,
  socialProofing: SocialProofingSection,
  paymentLogos: PaymentLogosSection,
  overview: OverviewSection,
  features: FeaturesSection,
  reviews: ReviewsSection,

  // Look further
  suggestions: SuggestionsSection,
  collection: CollectionSection,
  recommendations: RecommendationsSection,
};
