/** The code bundle that the update service delivers, by platform. */
export const CodeBundleIds = { ios: '992#04', android: '715#04' } as const;
