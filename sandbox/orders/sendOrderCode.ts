import { oneTimeCodes } from '../oneTimeCodes';
import { sendMessage } from '../outbox';
import type { PlacedOrder } from './PlacedOrder';

export const sendOrderCode = ({ code, mobileNumber }: PlacedOrder): void =>
  sendMessage(mobileNumber, `Confirm your order ${code} with the code ${oneTimeCodes.right}`);
