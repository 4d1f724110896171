interface Items<Place extends readonly unknown[]> {
  get(key: string, ...place: Place): Promise<string | null>;
  set(key: string, value: string, ...place: Place): Promise<void>;
  delete(key: string, ...place: Place): Promise<void>;
}

/**
 * Entries of the group that this app can leave to the others. It then goes on with its own ones, which last for the run:
 * each start that finds it apart writes them anew from what the app holds.
 */
export function leavable<Place extends readonly unknown[]>(shared: Items<Place>) {
  const own = new Map<string, string>();
  let hasLeft = false;
  return {
    /** The group's, whether or not this app has left. */
    shared,
    get: async (key: string, ...place: Place): Promise<string | null> =>
      hasLeft ? (own.get(key) ?? null) : shared.get(key, ...place),
    async set(key: string, value: string, ...place: Place): Promise<void> {
      if (hasLeft) own.set(key, value);
      else await shared.set(key, value, ...place);
    },
    async delete(key: string, ...place: Place): Promise<void> {
      if (hasLeft) own.delete(key);
      else await shared.delete(key, ...place);
    },
    hasLeft: (): boolean => hasLeft,
    /** Its own entries begin empty. */
    leave(): void {
      own.clear();
      hasLeft = true;
    },
    rejoin(): void {
      hasLeft = false;
    },
  };
}
