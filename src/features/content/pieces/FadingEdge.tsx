import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Theme } from '@/ui/tokens/design-tokens';

/** Fades out a scrolling row before the adjacent control, instead of cutting it off there. */
export const FadingEdge = ({ ground }: { ground: string }) => (
  <LinearGradient colors={[`${ground}00`, ground]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.edge} />
);

const styles = StyleSheet.create({
  edge: { position: 'absolute', top: 0, bottom: 0, right: '100%', width: Theme.zeplinSize(20), pointerEvents: 'none' },
});
