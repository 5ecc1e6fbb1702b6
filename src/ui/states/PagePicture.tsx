import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NullCheck } from '@/basics/null-check';
import { AppImage } from '../media/AppImage';
import type { Drawing } from '../pictures/drawing';
import { Theme } from '../tokens/design-tokens';

interface Props {
  /** The picture that the business has chosen, if any. */
  uri?: string;
  /** Shows without one, and when it does not arrive. */
  own: Drawing;
}

/** A picture behind a whole page. A short screen cuts off its top: texts rely on the ground that its foot gives them. */
export function PagePicture({ uri, own }: Props) {
  const [failed, setFailed] = useState<string>();
  const source = uri && NullCheck.isValidURL(uri) && uri !== failed ? { uri } : own;
  return (
    <View style={styles.frame}>
      <AppImage source={source} resizeMode="cover" onError={() => setFailed(uri)} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  picture: { width: '100%', height: '100%', minHeight: Theme.zeplinSize(700) },
});
