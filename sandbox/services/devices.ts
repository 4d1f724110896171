import { customerOf } from '../customers';
import { perCustomer } from '../perCustomer';
import type { Service } from '../service';

/** Where a customer wants push messages. */
export const devices = () => perCustomer(() => new Set<string>());

export const commerce: Service = (app, state) => {
  const path = '/v2/:site/:language/users/:user';
  app.post(`${path}/addNotifDevice`, async ({ call }) => {
    state
      .part(devices)(customerOf(call, state).uid)
      .add(call.input.notifDeviceId ?? '');
    return {};
  });
  app.post(`${path}/removeNotifDevice`, async ({ call }) => {
    state
      .part(devices)(customerOf(call, state).uid)
      .delete(call.input.notifDeviceId ?? '');
    return {};
  });
};
