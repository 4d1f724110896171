import type { Dispatch } from 'redux';
import { AlertHelper } from '#/alerts/AlertHelper';
import { NetworkActions } from '#/events/NetworkActions';
import { noConnectionText } from '#/http/noConnectionText';
import { currentConnectivity } from '#/platform/device/connectivity';

/** Whether the phone is online at this moment; if not, the shopper is told. The store believes in a connection until the first report. */
export async function askForConnection(dispatch: Dispatch, isLasting = false): Promise<boolean> {
  const report = await currentConnectivity();
  dispatch(NetworkActions.networkChange(report));
  if (!report.isConnected) AlertHelper.error({ title: noConnectionText(), autoHide: !isLasting });
  return report.isConnected;
}
