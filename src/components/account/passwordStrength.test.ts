import { getPasswordStrength } from './passwordStrength';

test.each([
  ['Ab1!x', 0],
  ['abcdef', 1],
  ['مرحبابك', 1],
  ['abcde1', 2],
  ['Abcde12', 2],
  ['ABCDEFGH', 2],
  ['abcdefg1', 3],
  ['AbcdefghIJK', 3],
  ['Abcdefgh1', 4],
  ['Abcdefghi1', 5],
])('"%s" scores %i', (password, score) => expect(getPasswordStrength(password)).toBe(score));
