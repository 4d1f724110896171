import { SafeAreaView } from 'react-native-safe-area-context';
import { FullWidth } from '#/components/stories/FullWidth';
import { type StoryGroup, StoryHeading } from '#/components/stories/StoryGroup';
import { logger } from '#/utils/logger';
import { NavBarFilter } from './NavBarFilter';

const log = () => logger.info('Button click');

export const group: StoryGroup = {
  title: 'NavBarFilter',
  component: NavBarFilter,
  stories: {
    'Navigation Bar for Filter': () => (
      <SafeAreaView>
        <FullWidth>
          <NavBarFilter
            leftButtonText="Filter"
            rightButtonText="Clear All"
            shouldShowClearAll
            onCrossPress={log}
            onClearAllPress={log}
          />
        </FullWidth>
        <StoryHeading text="Navigation bar in Refine Search ↑" />
      </SafeAreaView>
    ),
  },
};
