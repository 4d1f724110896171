import { recordEvent } from '#/platform/vendors/eventRecord';

/** "/department/women" */
const genderOf = (departmentLink: string): string | undefined => {
  const department = departmentLink.split('/')[2];
  if (department === 'women') return 'FEMALE';
  return department === 'men' ? 'MALE' : undefined;
};

/** What screens tell the marketing service about the shopper. Until that service is there, the record gets it. */
export const MoengageManager = {
  instance: {
    updateCustomGenderAtt(departmentLink: string): void {
      const value = genderOf(departmentLink);
      if (value) recordEvent?.({ type: 'user-attribute', payload: { name: 'GENDER_DEPARTMENT', value } });
    },
    updateStandardGenderAtt(value: string): void {
      if (value) recordEvent?.({ type: 'user-attribute', payload: { name: 'gender', value } });
    },
  },
};
