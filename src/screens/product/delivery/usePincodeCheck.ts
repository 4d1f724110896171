/*
 * Keeps the typed entry and the last answer as separate states and merges them into one object for
 * the view. Without an answer, the state is `DEFAULT` with the asking title. A finished lookup
 * sets the answer and clears the entry; dropping the answer brings the question back.
 */
import { useState } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonService } from '#/api/CommonService';
import { useSingleRun } from '#/components/hooks/useSingleRun';
import { I18nService } from '#/i18n/I18nService';
import { StringUtils } from '#/utils/StringUtils';

const pincodeLength = 6;

export const CheckPincodeViewState = { DEFAULT: 'DEFAULT', ERROR: 'ERROR', SUCCESS: 'SUCCESS' } as const;
const { DEFAULT, ERROR, SUCCESS } = CheckPincodeViewState;

const { t } = I18nService;

/** Asks when goods reach an Indian pincode. */
export function usePincodeCheck() {
  const [entry, setEntry] = useState({ pincode: '', isWrongLength: false });
  const [answer, setAnswer] = useState<{ state: typeof ERROR | typeof SUCCESS; title: string }>();

  const lookUp = useSingleRun(async (pincode: string) => {
    // Both outcomes take the same shape, so a failed request becomes an `ERROR` title and not a
    // rejected promise.
    const { state, words } = await CommonService.fetchPincodeDetail(pincode).then(
      ({ deliveryEstimateMessage }) => ({ state: SUCCESS, words: deliveryEstimateMessage }),
      () => ({ state: ERROR, words: t('discovery:checkPincodeError') }),
    );
    // Names the pincode that was looked up, since the entry may have been typed over meanwhile.
    setAnswer({ state, title: `${words.trimEnd()} ${pincode}` });
    setEntry({ pincode: '', isWrongLength: false });
  });

  return {
    ...entry,
    ...(answer ?? { state: DEFAULT, title: t('discovery:checkPincodeTitle') }),
    handleTextChange(text: string): void {
      setEntry({ pincode: StringUtils.digitsOf(text), isWrongLength: false });
    },
    onSubmit(): void {
      const { pincode } = entry;
      // Nothing typed raises an alert, six digits start the lookup, and five or seven mark the
      // entry as wrong.
      if (!pincode)
        AlertHelper.error({
          title: t('discovery:checkPincodeInvalid'),
          message: t('discovery:enterValidPincode'),
        });
      else if (pincode.length === pincodeLength) lookUp.run(pincode);
      else setEntry({ pincode, isWrongLength: true });
    },
    tryOtherPincodePress: () => setAnswer(undefined),
  };
}
