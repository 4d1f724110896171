/** The kinds of pages that the content service keeps. The values stand in its content keys. */
export const AmpliencePageType = {
  AmplienceDepartmentPage: 'department',
  AmplienceBrandPage: 'brand',
  AmplienceOnboardingPage: 'onboarding',
  AmplienceDepartmentList: 'deptartmentlist',
  AmplienceCategoryPage: 'Categorypage',
  AmplienceEmptyMessages: 'messages',
  AmplienceModularPage: 'modularpage',
} as const;

export type AmpliencePageType = (typeof AmpliencePageType)[keyof typeof AmpliencePageType];
