import { Divider } from '#/components/atoms/Divider';
import { Spaced } from '../parts/Spaced';

/** Between what the product is and what there is to choose. */
export const DividerSection = () => (
  <Spaced>
    <Divider />
  </Spaced>
);
