export const FunctionUtils = {
  noop: (): void => {},
  noopAsync: <T>(value?: T): Promise<T | undefined> => Promise.resolve(value),
  onCallback: (_value?: unknown): void => {},
};
