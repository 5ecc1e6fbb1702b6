import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '../buttons/IconButton';
import { Palette, Spacing } from '../tokens/design-tokens';

/** A round button on a map. */
export const MapButton = (button: Omit<ComponentProps<typeof IconButton>, 'style'>) => (
  <IconButton {...button} style={styles.button} />
);

const styles = StyleSheet.create({
  button: {
    borderRadius: Spacing.touch / 2,
    borderWidth: Spacing.hairline,
    borderColor: Palette.divider,
    backgroundColor: Palette.surface,
  },
});
