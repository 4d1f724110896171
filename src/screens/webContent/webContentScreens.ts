import type { AreaScreens } from '../AreaScreens';
import { CommonWebViewScreen } from './CommonWebViewScreen';
import { HtmlWebViewScreen } from './HtmlWebViewScreen';

export const webContentScreens = {
  CommonWebViewScreen: () => CommonWebViewScreen,
  HtmlWebViewScreen: () => HtmlWebViewScreen,
} satisfies AreaScreens;
