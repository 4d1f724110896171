/** What a completion callback is told. */
export interface Outcome {
  readonly status: boolean;
  readonly message: string;
}

export type Callback<O extends Outcome = Outcome> = (outcome: O) => void;
