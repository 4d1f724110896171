import { readFileSync } from 'node:fs';
import { findSettingsProblem, toBuildSettings } from './buildSettings';

const good = { CONCEPT: 'orvella', REGION: 'gcc', SCHEME: 'release', API_BASE_URL: 'http://127.0.0.1:8080' };

test.each([
  ['complete settings', good, undefined],
  ['debug builds need the staging address', { ...good, SCHEME: 'debug' }, 'VERSION_BASE_URL_UAT is missing'],
  ['no concept', { ...good, CONCEPT: undefined }, 'CONCEPT is missing'],
  ['an unknown region', { ...good, REGION: 'mars' }, 'REGION is "mars"'],
  ['a brand without a storefront there', { ...good, CONCEPT: 'nimbra', REGION: 'bh' }, 'for gcc, qa'],
  ['an address that is none', { ...good, API_BASE_URL: 'localhost' }, 'no web address'],
  ['a damaged record', 'orvella', 'CONCEPT is missing'],
])('%s', (_name, raw, problem) => {
  const found = findSettingsProblem(toBuildSettings(raw));
  if (problem) expect(found).toContain(problem);
  else expect(found).toBeUndefined();
});

test.each([
  ['debug', 'shop:word@'],
  ['release', undefined],
])('a %s build has %j for the staging sites', (SCHEME, userInfo) => {
  Object.assign(process.env, {
    SCHEME,
    STAGING_USER_INFO: 'shop:word@',
    LINK_HOSTS: 'a.example, b.example,',
  });
  jest.isolateModules(() => {
    const { settings } = require('../../../app.config.js').default.extra;
    expect(settings).toMatchObject({ STAGING_USER_INFO: userInfo, LINK_HOSTS: 'a.example,b.example' });
  });
  for (const name of ['SCHEME', 'STAGING_USER_INFO', 'LINK_HOSTS']) delete process.env[name];
});

test('the README’s settings for a store build that brand’s released app', () => {
  const [recipe] = /^CONCEPT=[^`]+^API_BASE_URL=[^`]+/m.exec(readFileSync('README.md', 'utf8')) ?? [''];
  for (const [, name, value] of recipe.matchAll(/^(\w+)=(.*)/gm)) process.env[name] = value;
  const settings = toBuildSettings(require('../../../app.config.js').default.extra.settings);
  expect(findSettingsProblem(settings)).toBeUndefined();
  expect(settings).toMatchObject({ CONCEPT: 'nimbra', ENV: 'nimbra', SCHEME: 'release' });
});
