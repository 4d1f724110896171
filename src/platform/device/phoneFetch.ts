import { fetch } from 'whatwg-fetch';

// Expo puts a fetch of its own over React Native's. On Android that one hands over half an answer as a whole one when
// the connection breaks, and on iPhones a cancelled call may never end.
globalThis.fetch = fetch;
