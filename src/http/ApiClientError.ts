export interface BackendError {
  readonly type?: string;
  readonly message?: string;
  readonly reason?: string;
  readonly subject?: string;
}

export interface ApiClientErrorDetails {
  readonly statusCode?: number;
  readonly message?: string;
  /** The answer's body as JSON text. */
  readonly description?: string;
  readonly errors?: readonly BackendError[];
  /** The answer's body as received. */
  readonly original?: unknown;
  /** The type of the first backend error. */
  readonly errorType?: string;
  /** Why the loyalty programme said no. */
  readonly reason?: string;
}

/** How every failed backend call ends. */
export class ApiClientError extends Error {
  constructor(
    message: string,
    readonly details: ApiClientErrorDetails = {},
  ) {
    super(message);
  }

  override toString(): string {
    return JSON.stringify({ message: this.message, details: this.details });
  }
}
