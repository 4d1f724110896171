export interface StoryRequest {
  /** A group of the catalogue; the empty text asks for the list. */
  readonly story: string;
  readonly theme?: string;
}

/** Phones always start the shop. */
export const storyRequest = (): StoryRequest | undefined => undefined;
