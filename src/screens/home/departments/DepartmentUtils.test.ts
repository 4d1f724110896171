import { ConfigHelper } from '#/config/ConfigHelper';
import { NavigationNode } from '#/features/home/models/NavigationNode';
import { findImage } from '#/theme/Images';
import { DepartmentUtils } from './DepartmentUtils';

test.each([
  ['ae', 'dsnimbra', 'nimbraEN'],
  ['bh', 'dsNimbra', 'elphinEN'],
  ['ae', 'dsgaddro', 'gaddroEN'],
  ['ae', 'dsquillon', ''],
])('in %s the menu shows "%s" with the picture "%s"', (country, nodeId, picture) => {
  ConfigHelper.setCountryCode(country);
  ConfigHelper.setLanguage('en');
  const node = new NavigationNode(false, 'BRAND', '', '', '', nodeId);
  DepartmentUtils.addConceptLogo([node]);
  expect(node.conceptLogo).toBe(findImage(picture));
});
