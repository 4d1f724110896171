import { Icon } from '#/components/atoms/Icon';
import { AutomationUtils } from '#/platform/views/AutomationUtils';
import { theme } from '#/theme/theme';

export const GreyHeart = () => (
  <Icon
    name="legacy-favourite"
    size={128}
    color={theme.colors.silver}
    {...AutomationUtils.testProps('icoEmptyFavouritesIcon')}
  />
);
