// Persistent on purpose: a store that forgets would sign the shopper out at every reload.
const place = (key: string) => `secure:${key}`;

export const secureItems = {
  get: async (key: string): Promise<string | null> => localStorage.getItem(place(key)),
  set: async (key: string, value: string): Promise<void> => localStorage.setItem(place(key), value),
  delete: async (key: string): Promise<void> => localStorage.removeItem(place(key)),
};
