import type { ComponentType } from 'react';
import { GallerySection } from '../gallery/GallerySection';
import { StripsSection } from '../gallery/StripsSection';
import { FeaturesSection } from '../overview/FeaturesSection';
import { OverviewSection } from '../overview/OverviewSection';
import { CollectionSection } from '../rails/CollectionSection';
import { RecommendationsSection } from '../rails/RecommendationsSection';
import { DividerSection } from '../summary/DividerSection';
import { PaymentLogosSection } from '../summary/PaymentLogosSection';
import { PriceSection } from '../summary/PriceSection';
import { SocialProofingSection } from '../summary/SocialProofingSection';
import { TitleSection } from '../summary/TitleSection';
import type { SectionProps } from '../useProductPage';
import type { SectionName } from './sectionsOf';

/** Who draws what. The order is `sectionsOf`'s. */
export const sectionViews: Partial<Record<SectionName, ComponentType<SectionProps>>> = {
  // Look
  strips: StripsSection,
  gallery: GallerySection,
  title: TitleSection,
  price: PriceSection,
  divider: DividerSection,

  // Choose and buy

  // Learn
  socialProofing: SocialProofingSection,
  paymentLogos: PaymentLogosSection,
  overview: OverviewSection,
  features: FeaturesSection,

  // Look further
  collection: CollectionSection,
  recommendations: RecommendationsSection,
};
