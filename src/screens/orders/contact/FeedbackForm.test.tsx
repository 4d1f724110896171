import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dropdown } from '#/components/atoms/dropdown/Dropdown';
import { Feedback } from '#/features/customer/models/Feedback';
import { I18nService } from '#/i18n/I18nService';
import { Locale } from '#/i18n/Locale';
import { Profile } from '#/models/Profile';
import { ObjectMapper } from '#/utils/ObjectMapper';
import { FeedbackForm } from './FeedbackForm';

beforeAll(() => I18nService.init());

const choices = ObjectMapper.deserialize(Feedback, {
  feedbackTypes: ['STORE', 'OTHER'].map((code) => ({
    code,
    description: code,
    isStoreSpecific: true,
    position: 0,
  })),
});
const layla = ObjectMapper.deserialize(Profile, { name: 'Layla Haddad', uid: 'layla@example.com' });
const draw = (profile?: Profile) => (
  <FeedbackForm
    choices={choices}
    locale={new Locale('en', 'ae', 'gcc')}
    profile={profile}
    onLoading={() => {}}
    onSubmitSuccess={() => {}}
  />
);

test('a name is locked only where the form began with it', () => {
  render(draw());
  screen.rerender(draw(layla));
  expect(screen.getByTestId('inpFullname')).toBeEnabled();
  screen.unmount();
  render(draw(layla));
  expect(screen.getByTestId('inpFullname')).toBeDisabled();
});

test('the phone can fill in who writes', () => {
  render(draw());
  const fields = screen.getAllByTestId(/^inp/).map(({ props }) => props.autoComplete);
  expect(fields).toEqual(['name', 'email', 'tel', undefined]);
});

test('the store of a message stays until there is another topic', async () => {
  render(draw());
  fireEvent.press(screen.getByText('In-store experience'));
  const lists = () => screen.UNSAFE_getAllByType(Dropdown);
  const choose = (place: number, value: string) =>
    act(async () => void fireEvent(lists()[place], 'donePress', value));
  await choose(0, 'STORE');
  await choose(1, '101');
  await choose(0, 'STORE');
  expect(lists()[1].props.value).toBe('101');
  await choose(0, 'OTHER');
  expect(lists()[1].props.value).toBe('');
});
