import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ConfigHelper } from '#/config/ConfigHelper';
import type { InjectedTheme } from './ThemeContext';
import { ThemeContextProvider } from './ThemeContextProvider';
import { withTheme } from './withTheme';

jest.mock('#/config/ConfigHelper', () => ({ ConfigHelper: { themeName: 'nb_theme' } }));

test('themed components follow the configured theme and a new name', () => {
  const draw = jest.fn();
  let current: InjectedTheme | undefined;
  const Logo = withTheme(({ theme }: { theme?: InjectedTheme }) => {
    draw();
    current = theme;
    return <Text>{`${theme?.themeName} ${theme?.style.getAllStyle.componentStyle('logoWidth')}`}</Text>;
  });
  render(
    <ThemeContextProvider>
      <Logo />
    </ThemeContextProvider>,
  );
  screen.getByText('nb_theme 120');
  expect(current?.layout.getComponentLayout({ name: 'isShowCustomSearchBar' })).toBe(true);

  Object.assign(ConfigHelper, { themeName: 'ov_theme' });
  act(() => current?.setTheme('ov_theme'));
  screen.getByText('ov_theme 110');

  draw.mockClear();
  act(() => current?.setTheme('ov_theme'));
  expect(draw).not.toHaveBeenCalled();
  act(() => current?.setTheme(''));
  screen.getByText('legacy 110');
});
