import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SystemBack } from '@/platform/system-back';
import { KeyboardAvoider } from '@/ui/layout/KeyboardAvoider';
import { SheetWindow } from '@/ui/overlays/SheetWindow';
import { useSystemBack } from '@/ui/overlays/use-system-back';
import { FilterButtonStyles } from './filter-styles';
import { PanelHead } from './PanelHead';

export interface AnimateHandle {
  /** Slides the panel out, then calls back. A second call in the meantime does nothing. */
  hide(done: () => void): void;
}

interface Props {
  ref?: Ref<AnimateHandle>;
  /** The panel's title. */
  label: string;
  children: ReactNode;
  maskStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  onOpened?: () => void;
  /**
   * The shopper wants to close the panel: the close button, a tap beside the panel, the phone's back button or the
   * escape key.
   */
  onCancel: () => void;
}

/** The filter panels' frame: slides in from the right over the dimmed screen as soon as it is mounted. */
export function Animate({ ref, label, children, maskStyle, style, onOpened, onCancel }: Props) {
  const [opening] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);
  useSystemBack(onCancel);

  const slide = (from: number, to: number, done?: () => void) => {
    opening.setValue(from);
    const easing = Easing.out(Easing.quad);
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(opening, { toValue: to, duration: 360, easing, useNativeDriver, isInteraction: false }).start(() =>
      done?.(),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: it opens once
  useEffect(() => slide(0, 1, onOpened), []);

  useImperativeHandle(ref, () => ({
    hide(done) {
      if (isClosing.current) return;
      isClosing.current = true;
      slide(1, 0, done);
    },
  }));

  const { width = 0 } = StyleSheet.flatten([FilterButtonStyles.container, style]);
  const translateX = opening.interpolate({ inputRange: [0, 1], outputRange: [Number(width), 0] });
  return (
    // Over the whole screen, whatever the position of the list and its clipping parents.
    <SheetWindow aria-label={label} onRequestClose={SystemBack.closeTopLayer}>
      <View style={styles.screen}>
        <Animated.View style={[FilterButtonStyles.maskStyle, maskStyle, { opacity: opening }]}>
          <View
            aria-hidden
            onStartShouldSetResponder={() => true}
            onResponderRelease={onCancel}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        <Animated.View style={[FilterButtonStyles.container, style, { transform: [{ translateX }] }]}>
          <KeyboardAvoider style={styles.panel}>
            <PanelHead title={label} onClose={onCancel} />
            {children}
          </KeyboardAvoider>
        </Animated.View>
      </View>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  panel: { flex: 1 },
});
