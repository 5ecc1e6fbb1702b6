import type { ViewProps } from 'react-native';

// Only browsers need these. See the twin of this file.

export const tabOrderOfList: ViewProps = {};
export const tabOrderOfLine = (_index: number): ViewProps => ({});
