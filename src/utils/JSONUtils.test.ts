import { JSONUtils } from './JSONUtils';

const { mergeDeep } = JSONUtils;

test.each([
  [{ a: { b: 1, c: 2 } }, [{ a: { b: 3 } }], { a: { b: 3, c: 2 } }],
  [{ l: [1, 2] }, [{ l: [3] }], { l: [3] }],
  [{ a: 1 }, [{ a: null }], { a: null }],
  [{ a: 'text' }, [{ a: { b: 1 } }], { a: 'text' }],
  [{ a: 0 }, [{ a: { b: 1 } }], { a: { b: 1 } }],
  [{ a: 1 }, [[2], undefined, { a: 2 }, { a: 3, b: 4 }], { a: 3, b: 4 }],
])('%j with %j', (target, sources, merged) => {
  expect(mergeDeep(target, ...sources)).toBe(target);
  expect(target).toEqual(merged);
});

test('the target holds copies of the source records', () => {
  const source = { a: { b: 1 } };
  const target = mergeDeep<Record<string, unknown>>({}, source);
  mergeDeep(target, { a: { b: 2 } });
  expect(source).toEqual({ a: { b: 1 } });
});

test('a downloaded record cannot reach the prototype of all objects', () => {
  const evil = JSON.parse(
    '{"__proto__":{"bad":1},"constructor":{"prototype":{"bad":1}},"a":{"__proto__":{"bad":1}}}',
  );
  mergeDeep({}, evil);
  expect(({} as Record<string, unknown>).bad).toBeUndefined();
});
