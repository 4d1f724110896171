/** Measures both by turns: a busy moment of the machine hits them alike. */
export async function inTurns<A, B>(turns: number, one: () => Promise<A>, other: () => Promise<B>) {
  const [ones, others]: [A[], B[]] = [[], []];
  for (let turn = 0; turn < turns; turn++) {
    ones.push(await one());
    others.push(await other());
  }
  return [ones, others] as const;
}
