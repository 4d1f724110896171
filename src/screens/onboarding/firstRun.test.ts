import { type FirstRunFacts, type FirstRunStep, firstRun } from './firstRun';

const settled: FirstRunFacts = {
  isIOS: false,
  hasTheme: true,
  fixedDepartment: undefined,
  hasChosenCountry: true,
  hasAnsweredPushPrompt: true,
  hasSeenWalkthrough: true,
  hasSeenNewFeatures: true,
  isUpdated: true,
  hasDepartment: true,
  isDepartmentExpired: false,
};
const fixed = { fixedDepartment: '/department/bath' };
const noTheme = { hasTheme: false, hasDepartment: false };

test.each<[string, Partial<FirstRunFacts>, FirstRunStep]>([
  ['all done', {}, { route: 'App' }],
  ['no country yet, whatever else is due', { hasChosenCountry: false, isIOS: true }, { route: 'OnBoarding' }],
  [
    'push prompt before the walkthrough on iOS',
    { ...noTheme, isIOS: true, hasAnsweredPushPrompt: false, hasSeenWalkthrough: false },
    { route: 'NotifyMe' },
  ],
  ['no push prompt on Android', { hasAnsweredPushPrompt: false }, { route: 'App' }],
  ['walkthrough without a theme', { ...noTheme, hasSeenWalkthrough: false }, { route: 'USPWalkThrough' }],
  ['no walkthrough with a theme', { hasSeenWalkthrough: false }, { route: 'App' }],
  ['new features after an update', { ...noTheme, hasSeenNewFeatures: false }, { route: 'FeatureOnBoarding' }],
  ['new features never on iOS', { ...noTheme, hasSeenNewFeatures: false, isIOS: true }, { route: 'App' }],
  [
    'a theme that opens a fixed department',
    { ...fixed, hasDepartment: false },
    { route: 'App', department: '/department/bath' },
  ],
  ['no department yet', { hasDepartment: false }, { route: 'DeptSelectionOnBoarding' }],
  [
    'a choice that ran out is forgotten',
    { isDepartmentExpired: true },
    { route: 'DeptSelectionOnBoarding', department: '' },
  ],
  [
    'also without a theme',
    { ...noTheme, isDepartmentExpired: true },
    { route: 'DeptSelectionOnBoarding', department: '' },
  ],
])('at launch, %s', (_title, facts, step) => {
  expect(firstRun.atLaunch({ ...settled, ...facts })).toEqual(step);
});

test.each<[keyof typeof firstRun, Partial<FirstRunFacts>, FirstRunStep]>([
  ['afterCountry', { ...fixed, isIOS: true }, { route: 'NotifyMe' }],
  ['afterCountry', fixed, { route: 'App', department: '/department/bath' }],
  ['afterCountry', {}, { route: 'DeptSelectionOnBoarding' }],
  ['afterCountry', noTheme, { route: 'USPWalkThrough' }],
  ['afterPushPrompt', { ...fixed, isIOS: true }, { route: 'App', department: '/department/bath' }],
  ['afterPushPrompt', { isIOS: true }, { route: 'DeptSelectionOnBoarding' }],
  ['afterWalkthrough', noTheme, { route: 'FeatureOnBoarding' }],
  ['afterWalkthrough', { ...noTheme, isIOS: true }, { route: 'App' }],
])('%s %p', (rule, facts, step) => {
  expect(firstRun[rule]({ ...settled, ...facts })).toEqual(step);
});
