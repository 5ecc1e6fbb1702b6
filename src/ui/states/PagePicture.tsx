import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NullCheck } from '@/basics/null-check';
import { useBottomInset } from '../layout/use-insets';
import { AppImage } from '../media/AppImage';
import type { Drawing } from '../pictures/drawing';
import { Theme } from '../tokens/design-tokens';

interface Props {
  /** The picture from the backend, if any. */
  uri?: string;
  /** Shown without one, and when it fails to load. */
  own: Drawing;
}

/**
 * The background picture of a whole page. On a short screen its top is cropped: texts rely on the colour at its bottom,
 * and stand higher above a phone's own buttons.
 */
export function PagePicture({ uri, own }: Props) {
  const [failed, setFailed] = useState<string>();
  const minHeight = Theme.zeplinSize(720) + 2 * useBottomInset();
  const source = uri && NullCheck.isValidURL(uri) && uri !== failed ? { uri } : own;
  return (
    <View style={styles.frame}>
      <AppImage
        source={source}
        resizeMode="cover"
        onError={() => setFailed(uri)}
        style={[styles.picture, { minHeight }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
