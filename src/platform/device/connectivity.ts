import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

/** As the reachability service delivers it; `isConnected` is what the app reads. */
export type ConnectivityReport = Omit<Partial<NetInfoState>, 'isConnected'> & {
  readonly isConnected: boolean;
};

// The library would ask a server of its own again and again, which costs a bad line dearly; nobody reads that.
NetInfo.configure({ reachabilityShouldRun: () => false });

// "Not known yet" is no reason to keep a shopper out.
const toReport = (state: NetInfoState): ConnectivityReport =>
  ({ ...state, isConnected: state.isConnected ?? true }) as ConnectivityReport;

export const watchConnectivity = (listener: (report: ConnectivityReport) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(toReport(state)));

export const currentConnectivity = async (): Promise<ConnectivityReport> => toReport(await NetInfo.fetch());
