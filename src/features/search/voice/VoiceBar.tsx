import { useEffect, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { Speech } from '@/platform/speech';
import { Palette } from '@/ui/tokens/design-tokens';
import type { VoiceHandlers } from './speech-mode';
import { VoiceRecordView } from './VoiceRecordView';

/**
 * Android shows the bar with the keyboard. A browser doesn't report its keyboard: there the bar is shown if speech
 * recognition is available.
 */
function useIsOffered(): boolean {
  const [isOffered, setIsOffered] = useState(Platform.OS === 'android' && Keyboard.isVisible());
  useEffect(() => {
    if (Platform.OS === 'web') Speech.checkPermission().then((status) => setIsOffered(status !== 'unavailable'));
    if (Platform.OS !== 'android') return;
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsOffered(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsOffered(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isOffered;
}

/** Voice input at the foot of a page. On an iPhone the search bar puts it on the keyboard instead. */
export function VoiceBar(handlers: VoiceHandlers) {
  if (!useIsOffered()) return null;
  return (
    <View style={styles.foot}>
      <VoiceRecordView {...handlers} />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { overflow: 'hidden', backgroundColor: Palette.fill } });
