/*
 * Hands the page's city state to the city picker, and draws nothing while there are no regions.
 */
import { CityPicker } from '#/components/purchase/pickers/CityPicker';
import { Spaced } from '../parts/Spaced';
import type { SectionProps } from '../useProductPage';

export const CitySection = ({ page: { city } }: SectionProps) =>
  city.regions.length > 0 && (
    <Spaced>
      <CityPicker {...city} />
    </Spaced>
  );
