import type { Banner } from '#/features/home/models/Banner';

interface Arrangement {
  readonly responsiveRow?: string;
  readonly responsiveColumn?: string;
}

const asNumber = (text = ''): number => Number.parseFloat(text);

/** Several rows make a grid, whose groups are its rows; a single one scrolls sideways, group by group. */
export function bannerGroups(
  banners: readonly Banner[],
  { responsiveRow, responsiveColumn }: Arrangement,
): { readonly isGrid: boolean; readonly groups: readonly (readonly Banner[])[] } {
  const isGrid = asNumber(responsiveRow) > 1;
  const size = isGrid ? asNumber(responsiveColumn) : asNumber(responsiveRow);
  const groups: Banner[][] = [];
  banners.forEach((banner, place) => {
    if (place === 0 || (place >= size && place % size === 0)) groups.push([]);
    groups.at(-1)?.push(banner);
  });
  return { isGrid, groups };
}
