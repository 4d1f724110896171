import { recordEvent } from './eventRecord';

type Service = (event: { readonly screen_name: string; readonly screen_class: string }) => void;

let service: Service = () => undefined;

/** The app-analytics service that counts screen views. */
export const useScreenViewService = (next: Service): void => {
  service = next;
};

export function recordScreenView(name: string): void {
  const view = { screen_name: name, screen_class: name };
  recordEvent?.({ type: 'screen_view', payload: view });
  service(view);
}
