import { theme } from './theme';

const { viewport, layout } = theme;

export const StyleUtils = {
  sliderWidth: viewport.width,
  itemWidth: viewport.width - layout.screenPadding,
  conditionalStyle: <Style extends object>(
    condition: unknown,
    style: Style,
  ): Style | Record<string, never> => (condition ? style : {}),
  widthPercentage: (percent: number): number => Math.round((viewport.width * percent) / 100),
};
