import { HybrisAuthenticationService } from '#/api/HybrisAuthenticationService';
import { CartRepository } from './CartRepository';
import { CartService } from './CartService';
import { deliveryTurns } from './deliveryTurns';

test('a change of mode that gets no answer keeps nobody from payment for long, and a late answer still counts', async () => {
  jest.useFakeTimers();
  jest.spyOn(HybrisAuthenticationService, 'getAccessToken').mockResolvedValue('token');
  let answer = (_: object) => {};
  const answered = new Promise<object>((give) => {
    answer = give;
  });
  jest.spyOn(CartRepository, 'changeDeliveryMode').mockReturnValue(answered);
  const change = CartService.changeDeliveryMode({ cartId: '1', guid: 'a', isClickCollect: false });
  const bill = jest.fn();
  deliveryTurns.run(async () => bill());
  await jest.advanceTimersByTimeAsync(5000);
  expect(bill).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(5000);
  expect(bill).toHaveBeenCalled();
  answer({});
  expect(await change).toBe(true);
});
