import { CrashReporter } from './CrashReporter';

let problems: string[] = [];

function report(): void {
  CrashReporter.updateCrash('Unreadable records', problems.join('\n'));
  problems = [];
}

/** Reads records that only accompany a page. The unreadable ones are left out and told in one report per answer. */
export const readEach = <Record, Result>(
  records: readonly Record[],
  read: (record: Record) => Result,
): Result[] =>
  records.flatMap((record) => {
    try {
      return [read(record)];
    } catch (error) {
      // An answer is read in one go.
      if (problems.length === 0) queueMicrotask(report);
      problems.push(String(error));
      return [];
    }
  });
