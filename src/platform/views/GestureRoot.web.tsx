/** Gestures need no root in a browser, and their library is a third of the page: whatever uses one brings it. */
export { View as GestureRoot } from 'react-native';
