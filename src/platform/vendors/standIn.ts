type Call = (...args: unknown[]) => unknown;

/** A library that has these answers and takes every other call without a word. Each call passes `through`. */
export const standIn = <Sdk extends object>(
  answers: Partial<Sdk> = {},
  through: (name: string, args: unknown[], answer: () => unknown) => unknown = (_name, _args, answer) =>
    answer(),
): Sdk =>
  new Proxy(answers, {
    get: (known, name) =>
      typeof name === 'string' && name !== 'then'
        ? (...args: unknown[]) => through(name, args, () => (known as Record<string, Call>)[name]?.(...args))
        : undefined,
  }) as Sdk;
