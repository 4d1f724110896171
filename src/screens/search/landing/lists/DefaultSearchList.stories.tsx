import { navigationNodesSample } from '#/components/stories/navigationNodesSample';
import { headed, type StoryGroup } from '#/components/stories/StoryGroup';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { DefaultSearchList } from './DefaultSearchList';

const { noop } = FunctionUtils;

const story = (name: string, departments: readonly object[]) => ({
  [name]: headed(name, () => (
    <DefaultSearchList
      departments={ObjectMapper.deserializeArray(NavigationNode, departments)}
      showDepartments={departments.length > 0}
      recentSearches={['a', 'b', 'c']}
      clearRecentSearches={noop}
      onRecentSearchClicked={noop}
      onDepartmentPress={noop}
    />
  )),
});

export const group: StoryGroup = {
  title: 'DefaultSearchList',
  component: DefaultSearchList,
  stories: {
    ...story('Recent Searches and Departments', navigationNodesSample.dept),
    ...story('Recent Searches', []),
  },
};
