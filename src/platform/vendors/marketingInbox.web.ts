/** The browser's inbox is what a journey has stored. */
export const readMarketingInbox = async (): Promise<unknown> =>
  localStorage.getItem('device:marketingInbox') ?? [];
