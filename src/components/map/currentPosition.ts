import { I18nService } from '#/i18n/I18nService';
import { type Position, position } from '#/platform/device/position';
import { withDeadline } from '#/utils/withDeadline';

interface Options {
  readonly isExact: boolean;
  /** Both in milliseconds. */
  readonly timeout: number;
  readonly maxAge: number;
}

/** Nothing without the permission. Where the position is off or slow, it fails with a text for the shopper. */
export async function currentPosition({ isExact, timeout, maxAge }: Options): Promise<Position | undefined> {
  try {
    return (await position.isAllowed())
      ? await withDeadline(position.read(isExact, maxAge), timeout)
      : undefined;
  } catch (cause) {
    throw new Error(I18nService.t('common:positionUnavailable'), { cause });
  }
}
