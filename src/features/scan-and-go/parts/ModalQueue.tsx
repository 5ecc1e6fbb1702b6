import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { useTopInset } from '@/ui/layout/use-insets';
import { Layer } from '@/ui/overlays/Layer';
import { SheetPortal } from '@/ui/overlays/SheetPortal';
import { useFocusTrap } from '@/ui/overlays/use-focus-trap';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { CustomText } from '@/ui/text/CustomText';
import { useAnnouncement } from '@/ui/text/use-announcement';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { QueueButton, QueueEntry } from '../session/state';

const TOAST_TIME = 2000;
/** Toasts stand between the bar with the store's name and the field for a typed code. */
const BELOW_BAR = 72;

interface Props {
  queue: QueueEntry[];
  onDone: (entry: QueueEntry) => void;
}

/** The screen's toasts and alerts, one at a time in the order of their arrival. */
export function ModalQueue({ queue: [entry], onDone }: Props) {
  const paddingTop = useTopInset() + BELOW_BAR;
  useEffect(() => {
    if (entry?.alertType === 'ALERT') Keyboard.dismiss();
    if (entry?.alertType !== 'TOAST') return;
    const timer = setTimeout(() => {
      onDone(entry);
      entry.finishHandler?.();
    }, TOAST_TIME);
    return () => clearTimeout(timer);
  }, [entry, onDone]);

  useAnnouncement(entry?.alertType === 'TOAST' ? `${entry.subtext}. ${entry.title}` : undefined, entry);

  if (!entry) return null;
  if (entry.alertType === 'TOAST') {
    return (
      <View style={[styles.toastArea, { paddingTop }]}>
        <View role="status" aria-live="polite" style={styles.toast}>
          <CustomText variant="caption" color="textOnDark">
            {entry.subtext}
          </CustomText>
          <CustomText variant="heading" color="textOnDark">
            {entry.title}
          </CustomText>
        </View>
      </View>
    );
  }
  const press = ({ onPress }: QueueButton) => {
    onDone(entry);
    onPress?.();
  };
  return (
    <SheetPortal>
      <Question {...entry} press={press} />
    </SheetPortal>
  );
}

type QuestionProps = Extract<QueueEntry, { alertType: 'ALERT' }> & { press: (button: QueueButton) => void };

function Question({ message, top, bottom, press }: QuestionProps) {
  // Going back presses the only button. An alert with a choice stays.
  useSystemBack(() => bottom || press(top));
  const card = useRef<View>(null);
  useFocusTrap(card, message);
  return (
    <Layer zIndex={1} style={styles.backdrop}>
      <View ref={card} role="alertdialog" aria-modal aria-label={message} style={styles.card}>
        <CustomText role="alert" variant="body" style={styles.message}>
          {message}
        </CustomText>
        <Button label={top.label} onPress={() => press(top)} />
        {bottom && <Button kind="secondary" label={bottom.label} onPress={() => press(bottom)} />}
      </View>
    </Layer>
  );
}

const centred = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  toastArea: { ...centred, justifyContent: 'flex-start', pointerEvents: 'none' },
  toast: {
    alignItems: 'center',
    paddingVertical: Spacing.small,
    paddingHorizontal: Spacing.extraLarge,
    borderRadius: 50,
    backgroundColor: Palette.accent,
  },
  backdrop: { ...centred, backgroundColor: Palette.scrim },
  card: { width: '90%', gap: Spacing.small, padding: Spacing.base, borderRadius: 16, backgroundColor: Palette.surface },
  message: { paddingVertical: Spacing.smaller, textAlign: 'center' },
});
