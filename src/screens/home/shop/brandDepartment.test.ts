import { NavigationNode } from '#/features/home/models/NavigationNode';
import { brandDepartment } from './brandDepartment';

test.each([
  ['/nimbra', undefined],
  ['/nimbra/', undefined],
  ['/shop/nimbra', 'Nimbra /department/shop/nimbra'],
  ['/department/tamsik', 'Tamsik /department/tamsik'],
])('the brand at %s', (link, expected) => {
  const brand = new NavigationNode(false, 'BRAND', link);
  const department = brandDepartment(brand);
  expect(department && `${department.title} ${department.navigationData}`).toBe(expected);
  expect(brand.navigationData).toBe(link);
});
