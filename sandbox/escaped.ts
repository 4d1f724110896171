/** For a place in HTML or XML. */
export const escaped = (text: unknown): string =>
  String(text).replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);
