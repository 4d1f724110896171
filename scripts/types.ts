/** The type check. Callers see one of a file's variants (`.web`, `.ios`, `.android`); here each has to offer the same. */
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { programOf } from './programOf';

const folder = 'dist/types';

const comparisons = readdirSync('src', { recursive: true, encoding: 'utf8' }).flatMap((file, index) => {
  const [, common, platform] = /^(.*)\.(web|ios|android)\.tsx?$/.exec(file.replaceAll('\\', '/')) ?? [];
  if (!common) return [];
  const module = `typeof import('../../src/${common}`;
  return `export const variant${index}: ${module}') = {} as ${module}.${platform}');\n`;
});

mkdirSync(folder, { recursive: true });
writeFileSync(`${folder}/variants.ts`, comparisons.join(''));
writeFileSync(
  `${folder}/tsconfig.json`,
  JSON.stringify({ extends: '../../tsconfig.json', files: ['variants.ts'] }),
);
const { status } = spawnSync(process.execPath, [programOf('typescript'), '--noEmit', '-p', folder], {
  stdio: 'inherit',
});
process.exitCode = status ?? 1;
