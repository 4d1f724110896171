const formText = (value: unknown): string =>
  typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value);

export const NetworkUtils = {
  /** A form body. Keys stay as they are. */
  urlEncode: (fields?: object): string =>
    Object.entries(fields ?? {})
      .filter(([, value]) => value !== undefined)
      .map(([key, value]) => `${key}=${encodeURIComponent(formText(value))}`)
      .join('&'),
};
