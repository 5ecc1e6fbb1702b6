import { createContext, use } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';

/**
 * True in an overlay that an iPhone presents. A `Modal` that opens while the overlay still appears would never show, and
 * the empty overlay would stay over the app. So the overlay itself is the sheet's window there.
 */
export const OverlayContext = createContext(false);

/** The window of a sheet, over the whole app. */
export function SheetWindow({ children, onRequestClose, ...others }: ModalProps) {
  if (!use(OverlayContext)) {
    return (
      <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose} {...others}>
        {children}
      </Modal>
    );
  }
  return (
    <OverlayContext value={false}>
      <View aria-modal onAccessibilityEscape={() => onRequestClose?.({} as never)} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </OverlayContext>
  );
}
