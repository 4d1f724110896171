import { ConfigHelper } from '#/config/ConfigHelper';
import { buildAlphabetSections } from './buildAlphabetSections';

test.each([
  [
    'en',
    ['9 Street', 'beta', 'apex', 'دبي', 'Alpha', 'APEX'],
    ['A: Alpha,apex,APEX', 'B: beta', '#: 9 Street,دبي'],
  ],
  ['ar', ['الشارقة', 'دبي', 'Ajman', 'أبوظبي'], ['ا: أبوظبي,الشارقة', 'د: دبي', '#: Ajman']],
] as const)('in "%s" names stand under their letters, the others last', (language, names, expected) => {
  jest.spyOn(ConfigHelper, 'getLanguage').mockReturnValue(language);
  const sections = buildAlphabetSections(names.map((value) => ({ value, key: value })));
  expect(sections.map(({ title, data }) => `${title}: ${data.map(({ value }) => value)}`)).toEqual(expected);
});
