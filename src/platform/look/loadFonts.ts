import { loadAsync } from 'expo-font';
import { fontFiles } from '#/assets/fonts/fontFiles';

const longestWait = 2000;

/** Makes the app's faces known. Never fails and never holds a start for long: the phone's own face stands in. */
export async function loadFonts(): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, longestWait);
  });
  await Promise.race([loadAsync(fontFiles).catch(() => {}), patience]);
  clearTimeout(timer);
}
