import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetPortal } from '../overlays/SheetPortal';
import { useSystemBack } from '../overlays/use-system-back';
import { Colors } from '../tokens/design-tokens';
import { useIsOffline } from './use-is-offline';

interface Props {
  children: ReactNode;
  /** Shown over the app while the device is offline. Bundle it with the app: later it could not be loaded. */
  offlinePage: ReactNode;
}

/**
 * Covers the app with a page while there is no connection. The screens below keep their state, including typed texts.
 */
export function CheckNetworkConnection({ children, offlinePage }: Props) {
  const isConnected = !useIsOffline();
  return (
    <View style={styles.app}>
      <View
        style={styles.app}
        aria-hidden={!isConnected}
        importantForAccessibility={isConnected ? 'auto' : 'no-hide-descendants'}
        pointerEvents={isConnected ? 'auto' : 'none'}
      >
        {children}
      </View>
      {!isConnected && (
        <SheetPortal>
          <OfflineLayer>{offlinePage}</OfflineLayer>
        </SheetPortal>
      )}
    </View>
  );
}

function OfflineLayer({ children }: { children: ReactNode }) {
  // Going back would change screens that are not visible.
  useSystemBack(() => undefined);
  return <View style={styles.over}>{children}</View>;
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000, backgroundColor: Colors.white },
});
