import type { ContentLayout } from './LayoutTable';

const rotatingBanner: ContentLayout = {
  showPagination: false,
  loop: true,
  autoplay: true,
  width: 89.33,
  height: 81.62,
};

/** Rows, "X", columns. */
const grids = [
  ...['1X1', '2X1', '3X1', '4X1', '1X1.5'],
  ...['1X2', '1X2.5', '2X2', '3X2', '4X2', '5X2', '6X2', '7X2', '8X2'],
  ...['1X3', '2X3', '3X3', '4X3', '5X3', '1X4', '2X4', '3X4', '4X4'],
];

function gridLayout(name: string): ContentLayout {
  const [responsiveRow, responsiveColumn] = name.split('X');
  return { responsiveColumn, responsiveRow, aspectRatio: '1:1', colWidth: 12 };
}

export const contentLayouts: Readonly<Record<string, ContentLayout>> = {
  TVGRotatingImagesComponent: { autoPlay: false, autoSwipe: false, colWidth: 0, aspectRatio: '1:1' },
  TVGProductCarouselComponent: {
    autoPlay: false,
    autoSwipe: false,
    colWidth: 0,
    aspectRatio: '1:1',
    gridSize: '1:1',
  },
  TVGSimpleResponsiveBannerComponent: { autoSwipe: false, colWidth: 0 },
  TVGCategoryCarousalComponent: { aspectRatio: '1:1', colWidth: 6 },
  TVGRotatingBanner: rotatingBanner,
  'TVGRotatingBanner-LeftMargin': rotatingBanner,
  ...Object.fromEntries(grids.map((name) => [name, gridLayout(name)])),
};
