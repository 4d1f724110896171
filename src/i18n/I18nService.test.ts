import { I18nService } from './I18nService';

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

test('texts come in the current language, else in English', async () => {
  expect(I18nService.t('common:displayPrice', { currency: 'AED', value: '1,299' })).toBe('AED 1,299');
  await I18nService.changeLanguage();
  expect([I18nService.locale, I18nService.dir]).toEqual(['ar', 'RTL']);
  expect(I18nService.t('checkOut:tabby.paylater.payment.not.supported')).toContain('تابي');
  I18nService.addResourceBundle('en', 'myAccount', { onlyEnglish: 'Only English' });
  expect(I18nService.find('myAccount:onlyEnglish')).toBe('Only English');
  expect(I18nService.find('myAccount:nowhere')).toBeUndefined();
  await I18nService.changeLanguage();
  expect([I18nService.locale, I18nService.dir]).toEqual(['en', 'LTR']);
});

test('a count is followed by the form that its language asks for', async () => {
  const read = (pieces: string | number) => I18nService.t('checkOut:pieces', { pieces });
  expect([1, 2, 21].map(read)).toEqual(['1 item', '2 items', '21 items']);
  await I18nService.changeLanguage();
  const arabic = [1, 2, 7, 10, 11, 100, 103, '1,205', '2-4'].map(read);
  await I18nService.changeLanguage();
  expect(arabic.join('، ')).toBe(
    'قطعة واحدة، قطعتان، 7 قطع، 10 قطع، 11 قطعة، 100 قطعة، 103 قطع، 1,205 قطع، \u20682-4\u2069 قطع',
  );
});

test('configured texts, also empty ones, last until the texts are reloaded', async () => {
  const usual = I18nService.t('myAccount:nearbyPlace');
  I18nService.addResourceBundle('en', 'myAccount', {
    nearbyPlace: 'Makani No.',
    signIn: '',
    offer: 'Only here',
  });
  expect(I18nService.t('myAccount:nearbyPlace')).toBe('Makani No.');
  expect(I18nService.t('myAccount:signIn')).toBe('');
  expect(I18nService.t('myAccount:signUp')).toBe('Sign up');
  await I18nService.reloadTexts();
  expect(I18nService.t('myAccount:nearbyPlace')).toBe(usual);
  expect(I18nService.find('myAccount:offer')).toBeUndefined();
});

test('in a bound component a bare key is the group’s own text, else a common one', () => {
  const t = I18nService.instance.getFixedT(null, 'myAccount');
  expect(t('validateNumber')).toBe('Please enter your mobile number');
  expect(t('common:validateNumber')).toBe('Please provide mobile number');
  expect(t('learnMore')).toBe('Learn more');
});
