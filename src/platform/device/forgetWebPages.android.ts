import { type TurboModule, TurboModuleRegistry } from 'react-native';
import type { forgetWebPages as elsewhere } from './forgetWebPages';

/** React Native's types leave it out. */
interface Networking extends TurboModule {
  clearCookies(done: () => void): void;
}

/** A phone whose web view is missing never answers. */
const longestWait = 1000;

/** Takes the cookies of all web pages: whoever comes next is nobody to any site. */
export const forgetWebPages: typeof elsewhere = () =>
  new Promise((done) => {
    setTimeout(done, longestWait);
    TurboModuleRegistry.getEnforcing<Networking>('Networking').clearCookies(done);
  });
