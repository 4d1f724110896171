import { PlatformUtils } from '#/utils/PlatformUtils';

/** Android writes its buttons in capitals. */
export const buttonCase = (title: string): string =>
  PlatformUtils.isAndroid() ? title.toUpperCase() : title;
