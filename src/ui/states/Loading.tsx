import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { followPresses, useEarlierPress } from '../gestures/earlier-press';
import { hasNothingToPress } from '../gestures/second-press';
import { SheetPortal } from '../overlays/SheetPortal';
import { SheetWindow } from '../overlays/SheetWindow';
import { useSystemBack } from '../overlays/use-system-back';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, Spacing } from '../tokens/design-tokens';
import { LoadingDots } from './LoadingDots';
import { useIsOffline } from './use-is-offline';

interface Props {
  isLoading?: boolean;
  /** Shows the box at once instead of after a second. */
  skipWaiting?: boolean;
  /** Also shows it immediately, from the first moment on. */
  persistBackground?: boolean;
}

const staysOpen = () => undefined;

/** From then on the shopper is told that it takes long. A change whose answer was lost is looked up for some seconds. */
const timeout = 8000;

/**
 * Blocks touches and Android's Back button while something loads: when an order or a form is submitted, its page must
 * still be there for the answer. Nothing is shown for less than a second, so that quick answers don't flicker.
 */
export function Loading({ isLoading = false, skipWaiting, persistBackground }: Props) {
  const [isLate, setIsLate] = useState(false);
  const [isLong, setIsLong] = useState(false);
  // The no-network page covers the app then, and shows the member's code.
  const isOffline = useIsOffline();

  // What skipWaiting says when loading starts counts: later changes start no new wait.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!isLoading) return;
    const timers = [
      setTimeout(() => setIsLate(true), skipWaiting ? 0 : 1000),
      setTimeout(() => setIsLong(true), timeout),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setIsLate(false);
      setIsLong(false);
    };
  }, [isLoading]);

  useEffect(followPresses, []);
  // In a browser the shopper can always leave a page that loads slowly.
  useSystemBack(staysOpen, isLoading && Platform.OS !== 'web');

  if (!isLoading || isOffline) return null;
  if (!isLate && !persistBackground) {
    return (
      <SheetPortal>
        <Shield />
      </SheetPortal>
    );
  }
  return (
    // iOS opens a second `Modal` only from within the first.
    <SheetPortal>
      <SheetWindow hasNoGuests aria-label={I18n.translate('ui_label_loading')}>
        <View {...TestIds.testID(TestIds.loading)} {...hasNothingToPress} style={styles.screen}>
          <View style={styles.box}>
            <View accessible role="progressbar" aria-label={I18n.translate('ui_label_loading')}>
              <LoadingDots />
            </View>
            {isLong && (
              <CustomText role="status" variant="body" style={styles.text}>
                {I18n.translate('ui_label_loadingLong')}
              </CustomText>
            )}
          </View>
        </View>
      </SheetWindow>
    </SheetPortal>
  );
}

const Shield = () => <View style={[styles.shield, useEarlierPress() && styles.open]} />;

const styles = StyleSheet.create({
  // Android removes a view without content, and the touches would reach the screen.
  shield: { ...StyleSheet.absoluteFill, zIndex: 100, backgroundColor: Colors.black00 },
  open: { pointerEvents: 'none' },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 6px 17px rgba(0, 0, 0, 0.24)',
  },
  text: { maxWidth: 240, paddingHorizontal: Spacing.base, paddingBottom: Spacing.base, textAlign: 'center' },
});
