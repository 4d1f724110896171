import { Department, DepartmentButton } from '#/features/home/models/Department';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { departmentLinks } from './departmentLinks';

const [offers, women, men] = ['/offers', '/department/women', '/department/men'];

test.each([
  [[women, men], men, men],
  [[women, men], `${men}/`, men],
  [[women, men], '/department/gone', women],
  [[offers, men], null, men],
  [[offers, '/department/'], offers, undefined],
])('of the tabs %j with %s stored, %s shows', (links, stored, shown) => {
  const tabs = links.map((linkUrlText) => new DepartmentButton({ type: 'Tab', linkUrlText }));
  expect(departmentLinks.toShow(tabs, stored)).toBe(shown);
});

const list = (...links: string[]) => ({ buttons: links.map((url) => ({ deptName: 'Tab', url })) });
const picture = { buttons: [{ url: '/offers' }] };

test.each([
  [
    'links with slashes and blanks',
    [[list(`${women}/ `, ' /offers?from=tabs ')]],
    [women, '/offers?from=tabs'],
  ],
  ['whole addresses', [[list(`https://www.nimbra.example/ae/en${women} ?from=tabs`, men)]], [women, men]],
  ['a banner in front', [[picture, list(women), list(men)]], [women]],
  ['a slot in front', [[], [list(' ')], [list(women)]], [women]],
  ['no list', [[picture]], []],
])('the tabs of a page with %s', (_, slots, links) => {
  const page = ObjectMapper.deserialize(Department, { slots: slots.map((components) => ({ components })) });
  expect(departmentLinks.tabsOf(page).map(({ linkUrlText }) => linkUrlText)).toEqual(links);
});
