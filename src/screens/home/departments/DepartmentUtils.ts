import { ConfigHelper } from '#/config/ConfigHelper';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { Images } from '#/theme/Images';

const brands = ['nimbra', 'tamsik', 'brasko', 'orvella', 'gaddro'] as const;

function logoOf(nodeId: string) {
  const brand = brands.find((code) => nodeId.toLowerCase() === `ds${code}`);
  if (brand === 'gaddro') return 'gaddroLogo';
  return brand === 'nimbra' && ConfigHelper.getCountryCode() === 'bh' ? 'elphin' : brand;
}

export const DepartmentUtils = {
  /** Gives the brands that the multi-brand store sells their logos, on the nodes themselves. */
  addConceptLogo(nodes: readonly NavigationNode[]): readonly NavigationNode[] {
    const language = ConfigHelper.isEnglishLanguage() ? 'EN' : 'AR';
    for (const node of nodes) {
      const logo = logoOf(node.nodeId);
      if (logo) node.conceptLogo = Images[`${logo}${language}`];
    }
    return nodes;
  },
};
