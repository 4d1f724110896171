import { DateFormats, DateUtil } from '#/i18n/DateUtil';
import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';
import { StringUtils } from '#/utils/StringUtils';

/** Spelt as the group's apps have always stored it. */
interface StoredUser {
  readonly StarndsID?: string;
  readonly StarndsUpdatedDate?: string;
}

/** An id lapses a year after it was saved; a date that cannot be read has lapsed too. */
const isFresh = (date = ''): boolean => DateUtil.differenceInYears(date, DateFormats.ISO) < 1;

/**
 * Whom product recommendations are made for: a signed-in customer's id, or one made up for a guest. All engines
 * of a run share it, so that after a sign-out none goes on with the customer's.
 */
export const RecommendationUser = {
  id: '',

  async getUserId(): Promise<string> {
    if (RecommendationUser.id) return RecommendationUser.id;
    const stored = await LocalStorage.get<StoredUser>(LocalStorageKeys.STRANDS_DATA);
    if (!stored?.StarndsID || !isFresh(stored.StarndsUpdatedDate)) return RecommendationUser.createUserId();
    RecommendationUser.id ||= stored.StarndsID; // a sign-in or sign-out can have come first
    return RecommendationUser.id;
  },
  async createUserId(): Promise<string> {
    const id = RecommendationUser.generateRandomUserId();
    await RecommendationUser.saveUserId(id);
    return id;
  },
  generateRandomUserId: (): string =>
    `SBS_${DateUtil.timeIntervalSinceReferenceDate()}_${StringUtils.iosRandomNumber()}`,
  async saveUserId(id: string): Promise<void> {
    RecommendationUser.id = id;
    await LocalStorage.set(LocalStorageKeys.STRANDS_DATA, {
      StarndsID: id,
      StarndsUpdatedDate: new Date().toISOString(),
    });
  },
};
