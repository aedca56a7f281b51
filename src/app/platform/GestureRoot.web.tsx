// Gestures work without a root in a browser, and their library can wait for the first screen that has some.
export { View as GestureRoot } from 'react-native';
