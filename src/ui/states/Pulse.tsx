import type { ViewProps } from 'react-native';
import { LoopingView } from '../media/LoopingView';

/** Slow at the ends and fast in between. */
const breath = [
  [0, 1],
  [0.1, 0.95],
  [0.4, 0.45],
  [0.5, 0.4],
  [0.6, 0.45],
  [0.9, 0.95],
  [1, 1],
] as const;

/** Its content fades and returns for as long as something is in progress. */
export const Pulse = (props: ViewProps & { isOn?: boolean }) => (
  <LoopingView isProgress property="opacity" frames={breath} duration={1200} {...props} />
);
