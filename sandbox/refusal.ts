interface Details {
  readonly reason?: string;
  readonly subject?: string;
}

/** The body of every failed answer. */
export const errorBody = (
  type: string,
  message: string,
  { reason = 'invalid', subject = '' }: Details = {},
) => ({
  errors: [{ type, message, reason, subject }],
});

/** Thrown by a service to answer with an error. `message` is a text or a key that the app knows a text for. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly type: string,
    message: string,
    readonly details: Details = {},
  ) {
    super(message);
  }
}

export const invalid = (subject: string, message: string, reason = 'invalid') =>
  new Refusal(400, 'ValidationError', message, { subject, reason });

export const notFound = (message: string, subject = '') =>
  new Refusal(404, 'UnknownResourceError', message, { reason: 'notFound', subject });

/** The caller has left it out. */
export const missingField = (name: string) => invalid(name, `The field ${name} is missing`, 'missing');

/** The shopper has left it empty. */
export const emptyField = (name: string) => invalid(name, 'Please fill in this field', 'missing');

export const unauthorized = () =>
  new Refusal(401, 'UnauthorizedError', 'Full authentication is required to access this resource');

export const unknownClient = () =>
  new Refusal(401, 'InvalidClientError', 'Bad client credentials', { subject: 'client_id' });
