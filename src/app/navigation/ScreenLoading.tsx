import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingDots } from '@/ui/states/LoadingDots';
import { Colors } from '@/ui/tokens/design-tokens';

/** Waits shorter than this, in milliseconds, show no spinner: it would only flicker. */
const SHORT = 400;

/** Shown in place of a screen while its code loads. */
export function ScreenLoading() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SHORT);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isLate && <LoadingDots />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.background.white },
});
