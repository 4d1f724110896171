import { findSettingsProblem, toBuildSettings } from './buildSettings';

const good = { CONCEPT: 'orvella', REGION: 'gcc', SCHEME: 'release', API_BASE_URL: 'http://127.0.0.1:8080' };

test.each([
  ['complete settings', good, undefined],
  ['debug builds need the staging address', { ...good, SCHEME: 'debug' }, 'VERSION_BASE_URL_UAT is missing'],
  ['no concept', { ...good, CONCEPT: undefined }, 'CONCEPT is missing'],
  ['an unknown region', { ...good, REGION: 'mars' }, 'REGION is "mars"'],
  ['an address that is none', { ...good, API_BASE_URL: 'localhost' }, 'no web address'],
  ['a damaged record', 'orvella', 'CONCEPT is missing'],
])('%s', (_name, raw, problem) => {
  const found = findSettingsProblem(toBuildSettings(raw));
  if (problem) expect(found).toContain(problem);
  else expect(found).toBeUndefined();
});
