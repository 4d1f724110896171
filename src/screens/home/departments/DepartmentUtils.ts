import { findBrand } from '#/config/brands';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { NavigationNode } from '#/features/home/models/NavigationNode';
import { findImage } from '#/theme/Images';
import { tradingBrand } from '#/theme/tradingBrand';

export const DepartmentUtils = {
  /** Gives the brands that the multi-brand store sells their logos, on the nodes themselves. */
  addConceptLogo(nodes: readonly NavigationNode[]): readonly NavigationNode[] {
    const language = ConfigHelper.isEnglishLanguage() ? 'EN' : 'AR';
    for (const node of nodes) {
      const [, code = ''] = /^ds(.*)/.exec(node.nodeId.toLowerCase()) ?? [];
      // Elphin's own node is "dsnimbra".
      if (code !== 'elphin' && findBrand(code)?.isSoldByDastrel)
        node.conceptLogo = findImage(tradingBrand(ConfigHelper.getCountryCode(), code) + language);
    }
    return nodes;
  },
};
