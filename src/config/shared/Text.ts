/**
 * Requires both languages for each message; a table holds such pairs by string key.
 */
export type Text = { en: string; ar: string };
export type TextTable = Record<string, Text>;
