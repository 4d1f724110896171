/** What a test phone's secure store holds. */
export const heldSecurely = new Map<string, string>();

export const secureItems = {
  get: async (key: string) => heldSecurely.get(key) ?? null,
  set: async (key: string, value: string) => void heldSecurely.set(key, value),
  delete: async (key: string) => void heldSecurely.delete(key),
};
