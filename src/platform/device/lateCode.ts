/** A phone holds all code in its byte code: a late piece only runs late, and nobody has to wait for it. */
export const lateCode = {
  /** What the import gives, without a promise's turn. Nothing where it must be fetched, as from a developer's server. */
  atOnce<T>(importIt: () => Promise<T>): T | undefined {
    // Expo's `import()` lays the module on its promise.
    const { _result } = importIt() as { _result?: T | Promise<T> };
    return _result instanceof Promise ? undefined : _result;
  },

  fetch: <T>(importIt: () => Promise<T>): Promise<T> => importIt(),

  /** There is nothing to fetch ahead. */
  fetchWhileIdle: async (_pieces: readonly { load(): Promise<unknown> }[]): Promise<void> => {},
};
