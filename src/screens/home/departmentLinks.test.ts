import { DepartmentButton } from '#/features/home/models/Department';
import { departmentLinks } from './departmentLinks';

const [offers, women, men] = ['/offers', '/department/women', '/department/men'];

test.each([
  [[women, men], men, men],
  [[women, men], '/department/gone', women],
  [[offers, men], null, men],
  [[offers, '/department/'], offers, undefined],
])('of the tabs %j with %s stored, %s shows', (links, stored, shown) => {
  const tabs = links.map((linkUrlText) => new DepartmentButton({ type: 'Tab', linkUrlText }));
  expect(departmentLinks.toShow(tabs, stored)).toBe(shown);
});
