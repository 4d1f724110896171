/** A search that failed. */
export class AlgoliaError extends Error {
  override readonly name = 'AlgoliaError';

  constructor(
    message: string,
    readonly original: unknown,
  ) {
    super(message);
  }

  /**
   * Prints the cause beside the message, which the default text of an `Error` would leave out.
   */
  override toString(): string {
    return JSON.stringify({ message: this.message, original: this.original });
  }
}
