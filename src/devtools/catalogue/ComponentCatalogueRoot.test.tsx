import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { format } from 'node:util';
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { createStore } from '#/app/store';
import { ComponentCatalogueRoot } from './ComponentCatalogueRoot';
import { stories } from './stories';

jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@react-native-community/datetimepicker', () => () => null);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
// Phones fetch a drawing themselves, where other pictures are left to the system.
jest.mock('#/components/atoms/ImageSvgUri', () => require('#/components/atoms/ImageSvgUri.web'));

test('every file of stories is listed', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' });
  const names = files
    .filter((file) => file.endsWith('.stories.tsx'))
    .map((file) => basename(file, '.stories.tsx'));
  expect(Object.keys(stories).sort()).toEqual(names.sort());
});

test.each(Object.entries(stories))(
  'the stories of %s are drawn without a request or a complaint',
  async (story, group) => {
    jest.useFakeTimers();
    const errors = jest.spyOn(console, 'error').mockImplementation().mockClear();
    const network = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No network')).mockClear();
    Image.getSize = async () => ({ width: 320, height: 240 });

    render(<ComponentCatalogueRoot request={{ story }} store={createStore()} />);
    await act(() => jest.advanceTimersByTimeAsync(1000));

    for (const name of Object.keys(group.stories))
      expect(
        screen.getByLabelText(`story ${name}`.trim(), { includeHiddenElements: true }),
      ).not.toBeEmptyElement();
    expect(screen.queryAllByText(/undefined|NaN/)).toEqual([]);
    expect(network).not.toHaveBeenCalled();
    expect(errors.mock.calls.map((call) => format(...call))).toEqual([]);
  },
  120_000,
); // the first run on a machine compiles what a story draws
