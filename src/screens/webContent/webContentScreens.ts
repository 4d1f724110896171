import type { AreaScreens } from '../AreaScreens';
import { CommonWebViewScreen } from './CommonWebViewScreen';
import { HtmlWebViewScreen } from './HtmlWebViewScreen';

export const webContentScreens: AreaScreens = {
  CommonWebViewScreen: () => CommonWebViewScreen,
  HtmlWebViewScreen: () => HtmlWebViewScreen,
};
