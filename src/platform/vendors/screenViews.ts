import { recordEvent } from './eventRecord';
import { sdks } from './sdks';

/** Counts a screen view. No move waits for that, or fails of it. */
export async function recordScreenView(name: string): Promise<void> {
  const view = { screen_name: name, screen_class: name };
  recordEvent?.({ type: 'screen_view', payload: view });
  try {
    await sdks.appAnalytics.logEvent('screen_view', view);
  } catch {
    // The view goes uncounted.
  }
}
