import { outsideLinks } from './outsideLinks';

export const openAppSettings = async (): Promise<void> => void (await outsideLinks.open('app-settings:'));
