export type PhoneOS = 'ios' | 'android';

// The browser plays Android; `?platform=ios` shows the other face.
const played: PhoneOS = new URLSearchParams(location.search).get('platform') === 'ios' ? 'ios' : 'android';

export const platformOS = (): PhoneOS => played;
