import type { askForCamera as onPhones } from './askForCamera';

/** In a browser the page that wants the camera asks for it. */
export const askForCamera: typeof onPhones = () => {};
