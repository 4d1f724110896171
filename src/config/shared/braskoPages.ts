export const footwearDepartments = [
  'women',
  'men',
  'girls',
  'boys',
  'accessories',
  'kids',
  'travel',
  'sports',
];
