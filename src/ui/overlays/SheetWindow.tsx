import { createContext, use } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { GestureRoot } from '@/platform/gesture-root';
import { PhoneFrame } from '../layout/PhoneFrame';
import { OverTheFoot } from '../layout/SafeArea';
import { useNewWindow, WindowContext } from './covers';
import { Layer } from './Layer';
import { SheetPortalHost } from './SheetPortal';

/**
 * True in an overlay that an iPhone presents. A `Modal` that opens while the overlay still appears would never show, and
 * the empty overlay would stay over the app. So the overlay itself is the sheet's window there.
 */
export const OverlayContext = createContext(false);

interface Props extends ModalProps {
  /** For what is in a `SheetPortal` itself. */
  hasNoGuests?: boolean;
}

/** The window of a sheet, over the whole app: the one way to open a `Modal`. */
export function SheetWindow({ children, hasNoGuests, onRequestClose, ...others }: Props) {
  const content = (
    <WindowContext value={useNewWindow()}>
      <OverTheFoot>
        <Layer zIndex={0} style={styles.content}>
          {children}
        </Layer>
        {!hasNoGuests && <SheetPortalHost />}
      </OverTheFoot>
    </WindowContext>
  );
  if (!use(OverlayContext)) {
    return (
      <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose} {...others}>
        <GestureRoot style={styles.content}>
          <PhoneFrame>{content}</PhoneFrame>
        </GestureRoot>
      </Modal>
    );
  }
  return (
    <OverlayContext value={false}>
      <View aria-modal onAccessibilityEscape={() => onRequestClose?.({} as never)} style={StyleSheet.absoluteFill}>
        {content}
      </View>
    </OverlayContext>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
