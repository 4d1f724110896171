import type { JsonRecord } from '#/utils/ObjectMapper';

/** What is known of the brand. It belongs to no shopper, so it outlives a sign-out. */
export interface ConceptState {
  readonly delivery?: JsonRecord;
  readonly loaders: { readonly delivery: boolean };
  readonly error: { readonly delivery: string | undefined };
}

export const initialConceptState: ConceptState = {
  delivery: undefined,
  loaders: { delivery: false },
  error: { delivery: undefined },
};
