import { erasedCode, typedCode } from './typedCode';

const boxes = (written: string) => [...written].map((digit) => digit.replace('_', ''));

test.each([
  ['a digit leads on', '_____', 0, '1', '1____', 1],
  ['the last box keeps the focus', '1234_', 4, '5', '12345', 4],
  ['a digit typed behind the old one replaces it', '12345', 1, '29', '19345', 2],
  ['so does one typed before it', '12345', 1, '92', '19345', 2],
  ['and the same digit again', '12345', 1, '22', '12345', 2],
  ['a pasted code fills all boxes, wherever it lands', '9____', 3, '12 345', '12345', 4],
  ['also behind an old digit', '9____', 0, '912345', '12345', 4],
  ['Arabic digits count', '_____', 0, '٧', '7____', 1],
  ['a letter does not', '1____', 0, 'x', '1____', 0],
  ['a box can be emptied', '123__', 1, '', '1_3__', 1],
])('%s', (_, before, index, text, after, focus) => {
  expect(typedCode(boxes(before), index, text)).toEqual({ code: boxes(after), focus });
});

test.each([
  ['goes on', '1____', 0, '12', '12___', 2, 1],
  ['goes on with the same digit, too', '12___', 0, '122', '122__', 3, 2],
  ['goes on in a box that the focus only crosses', '12___', 1, '3', '123__', 3, 2],
  ['pastes a whole code', '1____', 0, '12345', '12345', 4, 1],
])('who is faster than the focus %s', (_, before, index, text, after, focus, awaited) => {
  expect(typedCode(boxes(before), index, text, awaited)).toEqual({ code: boxes(after), focus });
});

test.each([
  ['takes the digit of its own box', '12345', 4, '1234_', 4],
  ['goes back from an empty one', '1234_', 4, '123__', 3],
  ['has nowhere to go from the first', '_2___', 0, '_2___', 0],
])('a Backspace %s', (_, before, index, after, focus) => {
  expect(erasedCode(boxes(before), index)).toEqual({ code: boxes(after), focus });
});
