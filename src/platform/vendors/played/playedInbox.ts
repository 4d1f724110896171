import { buildSettings } from '../../settings/buildSettings';
import { localStore } from '../../stores/localStore';
import type { Inbox } from '../VendorSdks';

interface Message {
  readonly id: string;
  readonly read?: boolean;
}

const key = 'device:marketingInbox';

/** What is stored (a journey can do that); until then, what the sandbox sends to everybody. */
async function messages(): Promise<Message[]> {
  const stored = await localStore.getItem(key);
  if (stored) return JSON.parse(stored);
  const answer = await fetch(
    `${buildSettings.API_BASE_URL}/marketing/inbox?concept=${buildSettings.CONCEPT}`,
  );
  if (!answer.ok) throw new Error(`The inbox answered ${answer.status}`);
  return answer.json();
}

export const playedInbox: Partial<Inbox> = {
  list: messages,
  unreadCount: async () => (await messages()).filter(({ read }) => !read).length,
  async markAsRead(message) {
    const { _id } = JSON.parse(message);
    const marked = (await messages()).map((one) => (one.id === _id ? { ...one, read: true } : one));
    await localStore.setItem(key, JSON.stringify(marked));
  },
};
