/** What only another region's engine decides: the caller goes on without it, and nothing is wrong. */
export class NotOffered extends Error {}
