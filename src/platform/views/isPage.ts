/** What a web view shows by itself; any other address is for another app. */
export const isPage = (url: string): boolean => /^(https?|data|blob|about):/i.test(url);
