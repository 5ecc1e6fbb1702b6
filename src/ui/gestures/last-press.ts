import type { HostInstance } from 'react-native';

/** The control that was pressed last, on phones: they don't tell where their screen reader is. */
export const lastPress: { control?: HostInstance } = {};
