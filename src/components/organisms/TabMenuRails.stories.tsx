import { useTranslation } from '#/i18n/useTranslation';
import { FullWidth } from '../stories/FullWidth';
import type { StoryGroup } from '../stories/StoryGroup';
import { TabMenuRails } from './TabMenuRails';

function Tabs() {
  const { t } = useTranslation('checkOut');
  return (
    <TabMenuRails
      items={[
        { id: 1, title: t('recommendations') },
        { id: 2, title: t('savedFavourites') },
      ]}
    />
  );
}

export const group: StoryGroup = {
  title: 'TabMenuRails',
  component: TabMenuRails,
  stories: {
    'Two rails': () => (
      <FullWidth>
        <Tabs />
      </FullWidth>
    ),
  },
};
