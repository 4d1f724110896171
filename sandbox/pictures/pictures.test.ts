/** @jest-environment node */
import { kinds } from '../catalogue/kinds';
import { pictureOf } from '../catalogue/pictureOf';
import { concepts } from '../data/concepts';
import { departmentsOf } from '../data/departments';
import { TestPhone } from '../testPhone';
import { drawWare } from './drawWare';
import { fittingSize, textWidth } from './svg';

test('every model has a drawing of its own, and every category one to show', () => {
  const models = [...kinds.values()].flatMap((kind) => kind.models.map(pictureOf));
  const icons = Object.keys(concepts)
    .flatMap((concept) => departmentsOf(concept, 'ae'))
    .flatMap(({ categories }) => categories.map(({ icon }) => icon));
  const pictures = [...new Set([...models, ...icons])];
  const drawings = pictures.map((picture) => drawWare({ picture, color: '#4a7fc0' }, 100).svg);
  expect(pictures.filter((_, place) => /NaN|undefined/.test(drawings[place]))).toEqual([]);
  expect(new Set(drawings).size).toBe(pictures.length);
});

test.each([
  ['en', 'Gifts that say it all'],
  ['ar', 'عروض نهاية الأسبوع'],
] as const)('a headline in %s shrinks to its column, and a short one keeps its size', (language, line) => {
  const style = { size: 80, color: '#000000' };
  const size = fittingSize([line.slice(0, 2), line], language, style, 300);
  expect(textWidth(line, language, { ...style, size })).toBeCloseTo(300);
  expect(fittingSize([line.slice(0, 2)], language, style, 300)).toBe(80);
});

test('a picture can be asked for twice at once; an unknown one is not found', async () => {
  const { sandbox } = new TestPhone();
  const answers = await Promise.all(
    ['maxi-dress', 'maxi-dress', 'nothing'].map((name) =>
      sandbox.inject(`/pictures/product/vorn/50x50/${name}/c0343f/dots/0.png`),
    ),
  );
  expect(answers.map(({ statusCode }) => statusCode)).toEqual([200, 200, 404]);
  await sandbox.close();
});
