import { readdirSync, readFileSync } from 'node:fs';

/** The rooms of `src/`, top to bottom. A file imports from its own room and from the rooms below it; `testing` also from the sandbox. */
const rooms = [
  'testing',
  'app',
  'devtools',
  'screens',
  'components',
  'boot',
  'analytics',
  'links',
  'features',
  'api',
  'models',
  'alerts',
  'theme',
  'i18n',
  'config',
  'navigation',
  'http',
  'storage',
  'events',
  'utils',
  'platform',
  'assets',
];

const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((file) => file.replaceAll('\\', '/'))
  .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));

const wrong: string[] = [];
for (const file of files) {
  const level = rooms.indexOf(file.split('/')[0]);
  if (level < 0) wrong.push(`src/${file}: there is no such room`);
  const code = readFileSync(`src/${file}`, 'utf8');
  for (const [, target, room] of code.matchAll(
    /(?:from|import|require)\s*\(?\s*'(#\/([^/']+)[^']*|(?:\.\.\/)+[^']*)'/g,
  )) {
    if (room !== undefined) {
      if (rooms.indexOf(room) < level) wrong.push(`src/${file} imports upwards: ${target}`);
    } else if (level > 0 && target.split('../').length > file.split('/').length - 1)
      wrong.push(`src/${file} leaves its room by ${target}: write #/room/file`);
  }
}

if (wrong.length > 0) {
  console.error(wrong.join('\n'));
  process.exit(1);
}
console.log(`${files.length} files, every import points down`);
