import { layoutDirection } from '#/platform/look/direction';
import { NO_INTERNET_ERROR_MESSAGE, NO_INTERNET_ERROR_MESSAGE_AR } from './HttpConstants';

export const noConnectionText = (): string =>
  layoutDirection() === 'rtl' ? NO_INTERNET_ERROR_MESSAGE_AR : NO_INTERNET_ERROR_MESSAGE;
