import { LocalStorage } from '#/storage/LocalStorage';
import { LocalStorageKeys } from '#/storage/LocalStorageKeys';

/** Read once a run: every request and every time report asks for it. */
let stored: Promise<string> | undefined;

const readStored = async (): Promise<string> =>
  (await LocalStorage.get<string>(LocalStorageKeys.TRACE_ID).catch(() => undefined)) ?? '';

/** The id by which the backend follows one phone's calls. */
export const TraceIDUtils = {
  xTraceId: '',

  async getTraceId(): Promise<string> {
    if (TraceIDUtils.xTraceId) return TraceIDUtils.xTraceId;
    stored ??= readStored();
    return stored;
  },
  async saveTraceId(traceId: string): Promise<void> {
    if (!traceId) return;
    TraceIDUtils.xTraceId = traceId;
    await LocalStorage.set(LocalStorageKeys.TRACE_ID, traceId);
  },
};
