import type { ConnectivityReport } from './connectivity';

const report = (): ConnectivityReport => ({ isConnected: navigator.onLine });

// The phones' library listens to the kind of line here, which some browsers never report.
export function watchConnectivity(listener: (report: ConnectivityReport) => void): () => void {
  const tell = () => listener(report());
  const events = ['online', 'offline'];
  for (const event of events) window.addEventListener(event, tell);
  tell();
  return () => {
    for (const event of events) window.removeEventListener(event, tell);
  };
}

export const currentConnectivity = async (): Promise<ConnectivityReport> => report();
