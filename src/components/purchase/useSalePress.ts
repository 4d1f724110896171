import { FunctionUtils } from '#/utils/FunctionUtils';
import { useStableCallback } from '../hooks/useStableCallback';

/**
 * What a button that sells does. While a new choice waits for its price, a press is left out, or the last choice would
 * be sold: a key, a screen reader and a quick finger reach the button in spite of the spinner. `Button` carries a press
 * out a moment later, so the choice must have come at both moments.
 */
export function useSalePress(isChoosing: boolean, sell: () => void): () => void {
  const press = useStableCallback(() => {
    if (!isChoosing) sell();
  });
  return isChoosing ? FunctionUtils.noop : press;
}
