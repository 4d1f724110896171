import { maybe, model, text } from '#/utils/model';
import { InstallmentData } from '../../payment/models/InstallmentData';
import { Cart } from './Cart';

export class ChangePayMode extends model('ChangePayMode', {
  /** "FAILED" when the change was refused; `message` then says why. */
  status: text('status'),
  message: text('message'),
  cart: maybe(() => Cart, 'cart'),
  installmentData: maybe(() => InstallmentData, 'installmentData'),
}) {}
