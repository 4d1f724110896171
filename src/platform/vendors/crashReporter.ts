/** Where crashes and handled errors go. Without a reporting service behind it they end in the log. */
export interface CrashReporter {
  notify(error: Error, context?: Readonly<Record<string, unknown>>): void;
}

let reporter: CrashReporter = { notify: (error) => console.error(error) };

export const crashReporter = {
  use(service: CrashReporter): void {
    reporter = service;
  },
  notify: (error: Error, context?: Readonly<Record<string, unknown>>): void =>
    reporter.notify(error, context),
};
