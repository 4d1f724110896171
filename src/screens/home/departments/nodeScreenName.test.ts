import { NavigationNode } from '#/features/home/models/NavigationNode';
import { nodeScreenName } from './nodeScreenName';

function node(nodeId: string, link = '', hasChildren = false) {
  const made = new NavigationNode(false, 'DEPARTMENT', link, '', '', nodeId);
  made.childNodes = hasChildren ? [new NavigationNode()] : [];
  return made;
}

test.each([
  ['DEPARTMENT', node('w', '/department/women', true), 'Department > women'],
  ['DEPARTMENT', node('w', '/department/women/?from=menu', true), 'Department > women'],
  ['DEPARTMENT', node('all', '/department/', true), 'SearchResults'],
  ['DEPARTMENT', node('kids', 'showsublevel', true), 'Department > kids'],
  ['DEPARTMENT', node('sale', '/c/sale'), 'SearchResults'],
  ['DEPARTMENT', node('w', '/department/women'), undefined],
  ['women', node('shoes', '/c/shoes-123?q=:new'), 'Category > shoes-123'],
  ['women', node('bags', 'showsublevel', true), 'Category > bags'],
  ['shop-by-concept', node('dsnimbra', '/department/nimbra'), 'Brand > nimbra'],
])('below %s, row %# opens a screen by the name that reports expect', (parent, child, name) => {
  expect(nodeScreenName.below(node(parent), child)?.ga).toBe(name);
});
