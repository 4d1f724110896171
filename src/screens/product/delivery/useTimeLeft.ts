import { useEffect, useState } from 'react';
import type { SameDayDeliveryModel } from '#/features/product/models/SameDayDeliveryModel';
import { DateUtil } from '#/i18n/DateUtil';

const minute = 60_000;
const count = (digits: string): number => Number.parseInt(digits, 10) || 0;

type CutOff = Pick<SameDayDeliveryModel, 'timerRequired' | 'cutoffHours' | 'cutoffMinutes'>;

/**
 * The time left to order, in words; empty without a countdown, undefined once that is over. It goes by the clock, so
 * a phone that slept loses none.
 */
export function useTimeLeft(
  { timerRequired, cutoffHours, cutoffMinutes }: CutOff,
  answeredAt: number,
): string | undefined {
  const [now, setNow] = useState(Date.now);
  const passed = Math.max(0, now - answeredAt);
  const given = timerRequired ? count(cutoffHours) * 60 + count(cutoffMinutes) : 0;
  const left = given - Math.floor(passed / minute);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setNow(Date.now()), minute - (Math.max(0, now - answeredAt) % minute));
    return () => clearTimeout(timer);
  }, [isRunning, now, answeredAt]);
  if (given === 0) return '';
  return isRunning ? DateUtil.getTimerMessage(Math.floor(left / 60), left % 60) : undefined;
}
