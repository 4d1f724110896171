import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureChromium } from './findChromium';
import { programOf } from './programOf';

interface Count {
  readonly passed: number;
  readonly failed: number;
}

/** What Playwright's report says of a file or a group in it. */
interface Suite {
  readonly suites?: readonly Suite[];
  readonly specs?: readonly {
    readonly file: string;
    readonly title: string;
    readonly tests: readonly { readonly status: string }[];
  }[];
}

const reports = mkdtempSync(join(tmpdir(), 'shop-tests-'));

function run(name: string, args: readonly string[], env: Readonly<Record<string, string>> = {}): boolean {
  const { status } = spawnSync(process.execPath, [programOf(name), ...args], {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  });
  return status === 0;
}

/** A check without tests of its own counts as one. */
const check = (name: string, ...args: string[]): Count =>
  run(name, args) ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };

/** A runner that leaves no report, or fails with none failed, counts as one failure. */
function counted(succeeded: boolean, file: string, count: (report: never) => Count): Count {
  try {
    const { passed, failed } = count(JSON.parse(readFileSync(file, 'utf8')) as never);
    return { passed, failed: succeeded ? failed : Math.max(failed, 1) };
  } catch {
    return { passed: 0, failed: 1 };
  }
}

function unitTests(): Count {
  const file = join(reports, 'unit.json');
  const succeeded = run('jest', ['--json', `--outputFile=${file}`]);
  return counted(succeeded, file, (report: { numPassedTests: number; numFailedTests: number }) => ({
    passed: report.numPassedTests,
    failed: report.numFailedTests,
  }));
}

const luckyIn = ({ suites = [], specs = [] }: Suite): string[] => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `e2e/${file}: ${title}`),
  ...suites.flatMap(luckyIn),
];
/** Journeys that passed only at their second try. */
let lucky: readonly string[] = [];

function journeys(): Count {
  if (!ensureChromium()) {
    console.error('There is no browser for the journeys: install Chromium, or name one in CHROMIUM_PATH.');
    return { passed: 0, failed: 1 };
  }
  const file = join(reports, 'journeys.json');
  const succeeded = run('@playwright/test', ['test', '--reporter=list,json'], {
    PLAYWRIGHT_JSON_OUTPUT_NAME: file,
  });
  return counted(
    succeeded,
    file,
    (report: Suite & { stats: { expected: number; flaky: number; unexpected: number } }) => {
      lucky = luckyIn(report);
      return { passed: report.stats.expected + report.stats.flaky, failed: report.stats.unexpected };
    },
  );
}

const counts = [
  check('@biomejs/biome', 'check', '--error-on-warnings', '.'),
  check('oxlint', 'e2e'),
  check('tsx', 'scripts/roomOrder.ts'),
  check('tsx', 'scripts/types.ts'),
  unitTests(),
  journeys(),
];
const passed = counts.reduce((sum, count) => sum + count.passed, 0);
const failed = counts.reduce((sum, count) => sum + count.failed, 0);
if (lucky.length > 0) console.log(`Passed only at the second try:\n  ${lucky.join('\n  ')}`);
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed > 0 ? 1 : 0;
