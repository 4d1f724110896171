import { ConfigHelper } from '#/config/ConfigHelper';
import { I18nService } from '#/i18n/I18nService';
import { NavigationModel } from './models/NavigationModel';
import { NavigationNode } from './models/NavigationNode';

const rateOurApp = () =>
  new NavigationNode(false, 'INAPP', 'RateOurApp', I18nService.t('myAccount:rateApp'), '', 'rateOurApp');
const giftCard = () =>
  new NavigationNode(
    ConfigHelper.isGiftCardNewFlag(),
    'STATIC',
    ConfigHelper.getGiftCardNavigationData(),
    I18nService.t('myAccount:giftCard'),
    '',
    'gift-card',
  );

/** Puts the entry at that place, unless the list has it already. */
const withEntry = (nodes: readonly NavigationNode[], index: number, entry: NavigationNode) =>
  nodes.some(({ nodeId }) => nodeId === entry.nodeId)
    ? nodes
    : [...nodes.slice(0, index), entry, ...nodes.slice(index)];

/** The account screen's part of the shop's menu: help and information, then "more". */
export function navigationDrawer({ navNodes }: NavigationModel): NavigationModel {
  const nodes = navNodes.filter(({ nodeType }) => nodeType === 'ROOT').flatMap((root) => root.childNodes);
  const fixed = nodes.filter(({ nodeType }) => nodeType === 'STATIC').reverse();
  const more = ConfigHelper.isMoreEnabled() ? nodes.filter(({ nodeType }) => nodeType === 'MORE') : [];
  for (const node of fixed) {
    node.childNodes = withEntry(node.childNodes, 2, rateOurApp());
    if (ConfigHelper.isGiftCardEnable()) node.childNodes = withEntry(node.childNodes, 3, giftCard());
  }
  const root = new NavigationNode(false, 'ROOT', '', 'ROOT', '', 'ROOT');
  root.childNodes = [...fixed, ...more];
  return new NavigationModel({ navNodes: [root] });
}
