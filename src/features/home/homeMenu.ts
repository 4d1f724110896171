import { ConfigHelper } from '#/config/ConfigHelper';
import type { NavigationNode } from './models/NavigationNode';

const ofType = (nodes: readonly NavigationNode[], type: string) =>
  nodes.filter(({ nodeType }) => nodeType === type);
const childrenOf = (nodes: readonly NavigationNode[], type: string) =>
  ofType(nodes, type).flatMap(({ childNodes }) => childNodes);

const isGiftCard = ({ nodeId }: NavigationNode) => nodeId === 'giftcard';
const maxFeatures = 3;

/** The "more" entry holds its own first child, with the gift card on top, and the brands. */
function moreEntry(nodes: readonly NavigationNode[]): NavigationNode[] {
  const [more] = ofType(nodes, 'MORE');
  const [first] = childrenOf(nodes, 'MORE');
  const giftCard = childrenOf(nodes, 'FEATURE').find(isGiftCard);
  const brands = ofType(nodes, 'BRAND').find(({ childNodes }) => childNodes.length > 0);
  if (!more || !(first || brands)) return [];
  if (first && giftCard) first.childNodes = [giftCard, ...first.childNodes];
  if (brands) brands.childNodes = brands.childNodes.filter(({ nodeId }) => nodeId !== 'shop-on-brands');
  more.childNodes = [first, brands].filter((node) => node !== undefined);
  return [more];
}

/** Arranges the top level of the shop's menu for the home screen. It changes the nodes it is given. */
export function homeMenu(nodes: readonly NavigationNode[]): NavigationNode[] {
  const features = childrenOf(nodes, 'FEATURE').filter((node) => !isGiftCard(node));
  const rebuilt = ['MORE', 'FEATURE', 'STATIC', 'BRAND'];
  const entries = [
    ...moreEntry(nodes),
    ...features.slice(0, maxFeatures),
    ...nodes.filter(({ nodeType }) => !rebuilt.includes(nodeType)),
  ];
  return ConfigHelper.getAllowedHomeNavigationNodeTypes().flatMap((type) => ofType(entries, type));
}
