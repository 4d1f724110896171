import { StyleSheet, type TextStyle } from 'react-native';

type Draw = (atom: 'Label' | 'Text' | 'Title', props: object) => TextStyle;

/** Texts take their size from the direction in which the app started, so each direction is a start of its own. */
function start(direction: 'ltr' | 'rtl'): Draw {
  let draw: Draw | undefined;
  jest.isolateModules(() => {
    jest.doMock('#/platform/look/direction', () => ({ layoutDirection: () => direction }));
    const { createElement } = require('react');
    const { render } = require('@testing-library/react-native/pure');
    const atoms = { ...require('./Label'), ...require('./Text'), ...require('./Title') };
    draw = (atom, props) => {
      const { getByText } = render(createElement(atoms[atom], props, 'AED 120'));
      return StyleSheet.flatten(getByText('AED 120').props.style);
    };
  });
  if (!draw) throw new Error('not started');
  return draw;
}

const starts = { ltr: start('ltr'), rtl: start('rtl') };

test.each([
  ['ltr', 'Label', { type: 'large' }, 10, 14],
  ['rtl', 'Label', {}, 8, 14],
  ['ltr', 'Text', { type: 'increasedRegular' }, 14, 20],
  ['rtl', 'Text', { type: 'large' }, 16, 26],
  ['ltr', 'Title', {}, 22, 32],
  ['rtl', 'Title', { type: 'regular' }, 30, 40],
  ['ltr', 'Text', { type: 'large', style: { fontSize: 11 } }, 11, 26],
] as const)('%s %s %o', (direction, atom, props, fontSize, lineHeight) => {
  expect(starts[direction](atom, props)).toMatchObject({ fontSize, lineHeight });
});

test.each([
  ['ltr', 'medium', { fontFamily: 'Lato-Medium' }],
  ['ltr', 'regular', { fontFamily: 'Lato-Regular' }],
  ['rtl', 'medium', { fontFamily: 'NotoKufiArabic', fontWeight: '500' }],
  ['rtl', 'bold', { fontFamily: 'NotoKufiArabic-Bold' }],
] as const)('%s %s face', (direction, textType, face) => {
  expect(starts[direction]('Text', { textType })).toMatchObject(face);
});

test("the brand's colour wins over the caller's", () => {
  const style = { color: 'red' };
  expect(starts.ltr('Text', { style, viewClassName: 'checkout:ctaText' }).color).toBe('#1FB9E3');
  expect(starts.ltr('Text', { style, viewClassName: '' }).color).toBe('red');
});
