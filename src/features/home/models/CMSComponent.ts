import { CMSProductRail } from '#/models/CMSProductRail';
import { dispensable, flag, many, number, one, text } from '#/utils/model';
import { Banner } from './Banner';
import { CMSMessages } from './CMSMessages';
import { Link } from './Link';

const fields = {
  categoryBanners: many(() => Banner, 'categoryBanners'),
  content: text('content'),
  layoutName: text('layoutName'),
  themeName: text('themeName'),
  desktopColumn: text('desktopColumn'),
  desktopRow: text('desktopRow'),
  link: one(() => Link, 'link'),
  products: many(() => CMSProductRail, 'products'),
  responsiveColumn: text('responsiveColumn'),
  responsiveRow: text('responsiveRow', '1'),
  rotatingImagesData: many(() => Banner, 'rotatingImagesData'),
  layoutType: text('layoutType'),
  messages: many(() => CMSMessages, 'messages'),
  /** Tiles per screen width of a product rail; 0 for the standard tile size. */
  rowDimension: number('rowDimension'),
  showRectImg: flag('showRectImg'),
  trendingBanners: many(() => Banner, 'trendingBanners'),
  title: text('title'),
  subtitle: text('subtitle'),
  type: text('type'),
  descStyleDesign: text('descStyleDesign'),
  description: text('description'),
  header: text('header'),
  headerImage: one(() => Banner, 'headerImage'),
  headerStyleDesign: text('headerStyleDesign'),
  titleStyleDesign: text('titleStyleDesign'),
  enableShopAllButton: flag('enableShopAllButton'),
  /** "true" or "false". */
  showTimer: text('showTimer'),
  timerEndTime: number('timerEndTime'),
  timerStartTime: number('timerStartTime'),
};

/** What a slot shows: a banner with a layout on top. */
export class CMSComponent extends dispensable('CMSComponent', fields, Banner) {}
