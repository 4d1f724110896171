import { StyleSheet, Text, View } from 'react-native';
import { showDialog } from '#/platform/views/dialog';
import { type StoryGroup, StoryHeading, StoryLabel } from '../stories/StoryGroup';
import { Button, type ButtonProps } from './Button';

type Sample = readonly [label: string, ...buttons: ButtonProps[]];

const icon = 'legacy-home';
const disabled: ButtonProps = { title: 'Text disable', icon, iconRight: true, disabled: true };

const samples = (title: string): readonly Sample[] => [
  ['Text only', { title }],
  ['Icon only', { icon }],
  ['Text With Icon', { title: 'Text With Icon', icon }],
  ['Text with icon right', { title: 'Text with icon right', icon, iconRight: true }],
  ['Text with icon right and disabled', disabled],
];

const onPress = () => showDialog('button Clicked');

const page =
  (
    type: ButtonProps['type'],
    title: string,
    small: readonly Sample[] = samples('button'),
    regular: readonly Sample[] = samples('Button'),
  ) =>
  () => (
    <>
      <Text style={styles.title}>{title}</Text>
      {(['small', 'regular'] as const).map((size) => (
        <View key={size}>
          <StoryHeading text={size === 'small' ? 'Type: Small' : 'Type: Regular'} />
          {(size === 'small' ? small : regular).map(([label, ...buttons]) => (
            <View key={label}>
              <StoryLabel text={label} />
              {buttons.map((button) => (
                <View key={button.title ?? label} style={styles.row}>
                  <Button {...button} type={type} size={size} onPress={onPress} />
                </View>
              ))}
            </View>
          ))}
        </View>
      ))}
    </>
  );

const renamed = (list: readonly Sample[], from: string, to: string): readonly Sample[] =>
  list.map(([label, ...buttons]) => [label === from ? to : label, ...buttons]);

export const group: StoryGroup = {
  title: 'Button',
  component: Button,
  stories: {
    Ghost: page('ghost', 'Ghost Button'),
    Filled: page(
      'filled',
      'Filled Button',
      undefined,
      samples('Button').map((sample, index) => (index === 2 ? [...sample, disabled] : sample)),
    ),
    Link: page('link', 'Link Button'),
    Rounded: page(
      'rounded',
      'Rounded Button',
      renamed(samples('button'), 'Text with icon right and disabled', 'Text with Icon right and disabled'),
      renamed(samples('Button'), 'Text with icon right', 'Text with Icon right'),
    ),
  },
};

const styles = StyleSheet.create({
  title: { textAlign: 'center', fontWeight: 'bold' },
  row: { flexDirection: 'row', marginBottom: 4 },
});
