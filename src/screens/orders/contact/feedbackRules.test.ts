import { FormUtils } from '#/components/forms/FormUtils';
import { Feedback, FeedbackType } from '#/features/customer/models/Feedback';
import { Locale } from '#/i18n/Locale';
import { CrashReporter } from '#/utils/CrashReporter';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { emptyFeedback, type FeedbackValues, feedbackBody, feedbackSchema } from './feedbackRules';

const topics = ObjectMapper.deserializeArray(FeedbackType, [
  { code: 'STORE', description: 'A store', isStoreSpecific: true, position: 0 },
]);
const filled = { ...emptyFeedback, fullName: 'Layla Haddad', email: 'l@example.com', feedback: 'Hello' };
const inStore = { experience: 'In-Store', queries: 'STORE' };

test.each([
  ['ae', {}, ['queries']],
  ['ae', inStore, []],
  ['in', { torvaneRewardNumber: '12345' }, []],
  ['in', { experience: 'In-Store' }, ['city', 'queries']],
  ['in', { ...inStore, city: 'Pune', torvaneRewardNumber: '12345' }, ['storeName', 'torvaneRewardNumber']],
  ['in', { ...inStore, city: 'Pune', storeName: '101' }, []],
  ['in', { ...inStore, city: 'Pune', storeName: '101', torvaneRewardNumber: '6299000000000002' }, []],
])('in %s a message with %j lacks %j', (country, facts, lacking) => {
  const locale = new Locale('en', country);
  const validate = FormUtils.validate((values: FeedbackValues) => feedbackSchema(values, topics, locale));
  const errors = validate({
    ...filled,
    mobileNumber: country === 'in' ? '9876543210' : '501234567',
    ...facts,
  });
  expect(Object.keys(errors).sort()).toEqual(lacking);
});

test('a topic without a name or a position is left out', () => {
  jest.spyOn(CrashReporter, 'updateCrash').mockImplementation(() => {});
  const [store] = ObjectMapper.serializeArray(topics);
  const feedbackTypes = [{ ...store, description: undefined }, { ...store, position: undefined }, store];
  expect(ObjectMapper.deserialize(Feedback, { feedbackTypes }).feedbackType).toEqual(topics);
});

test('only a message about a store names topic and store', () => {
  const values = { ...filled, queries: 'STORE', storeName: '101' };
  expect(Object.keys(feedbackBody(values))).toEqual([
    'message',
    'name',
    'email',
    'platformType',
    'mobileNumber',
  ]);
  expect(feedbackBody({ ...values, ...inStore })).toMatchObject({
    feedbackType: 'STORE',
    storeName: '101',
    TvrNumber: '',
  });
});
