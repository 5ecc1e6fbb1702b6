// A browser needs no such root, so the start does not wait for the gesture and animation libraries.
export { Pressable as GesturePressable, View as GestureRoot } from 'react-native';
