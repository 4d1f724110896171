export interface StoryRequest {
  readonly story: string;
  readonly theme?: string;
}

/** `/?story=Button&theme=ov_theme&lang=ar` shows a part of the catalogue in place of the shop. */
export function storyRequest(): StoryRequest | undefined {
  const query = new URLSearchParams(location.search);
  const story = query.get('story');
  return story === null ? undefined : { story, theme: query.get('theme') ?? undefined };
}
