import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingDots } from '@/ui/states/LoadingDots';
import { Colors } from '@/ui/tokens/design-tokens';

/** A wait of fewer milliseconds shows no sign, which would only flicker. */
const SHORT = 400;

/** Stands in the place of a screen whose code is on its way. */
export function ScreenWaiting() {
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
