import { useCallback, useEffect, useRef } from 'react';
import { AlertHelper } from '#/alerts/AlertHelper';
import { CommonService } from '#/api/CommonService';
import { I18nService } from '#/i18n/I18nService';
import type { Pincode } from '#/models/Pincode';
import type { FormHandle } from '../forms/FormHandle';

/** Six digits in a row make one request. */
const typingPause = 100;

/** Fills town and state from the pincode. Gives the look-up itself, for a form that is sent before it ends. */
export function usePincode(postalCode: string, setFieldValue: FormHandle['setFieldValue']) {
  const newest = useRef<{ code: string; answer: Promise<Pincode | undefined> }>(undefined);

  const lookUp = useCallback(
    (code: string) => {
      if (newest.current?.code === code) return newest.current.answer;
      const isNewest = () => newest.current?.answer === answer;
      const answer: Promise<Pincode | undefined> = CommonService.fetchPincodeDetail(code).then(
        (pincode) => {
          if (!isNewest()) return undefined;
          setFieldValue('town', pincode.city);
          setFieldValue('stateAddress', pincode.stateName);
          return pincode;
        },
        () => {
          if (!isNewest()) return undefined;
          newest.current = undefined;
          AlertHelper.inform(I18nService.t('myAccount:pincodeError'));
          return undefined;
        },
      );
      newest.current = { code, answer };
      return answer;
    },
    [setFieldValue],
  );

  useEffect(() => {
    if (postalCode.length !== 6) return;
    const timer = setTimeout(lookUp, typingPause, postalCode);
    return () => {
      clearTimeout(timer);
      newest.current = undefined;
    };
  }, [postalCode, lookUp]);

  return lookUp;
}
