import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type DimensionValue, Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { SystemBack } from '@/platform/system-back';
import { IconButton } from '../buttons/IconButton';
import { DOUBLE_PRESS_MS } from '../gestures/double-press';
import { DockedFoot, type DockedFootProps } from '../layout/DockedFoot';
import { KeyboardAvoider } from '../layout/KeyboardAvoider';
import { PageScroll } from '../layout/PageScroll';
import { useTopInset } from '../layout/use-insets';
import { useIsInFront } from '../layout/use-is-in-front';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Palette, Spacing } from '../tokens/design-tokens';
import { SheetGrip } from './SheetGrip';
import { SheetWindow } from './SheetWindow';
import { useSheetSlide } from './use-sheet-slide';
import { useSystemBack } from './use-system-back';

interface Props extends DockedFootProps {
  isOpen: boolean;
  title: string;
  /** The close button, the dimmed app, a pull downwards, Back or Escape. */
  onClose: () => void;
  children?: ReactNode;
  /** By default as high as its content. */
  height?: DimensionValue;
  /** Off for content that scrolls by itself; give it a `height` then. */
  scrolls?: boolean;
  /** Off for rows, which have their own margins. */
  isPadded?: boolean;
  /** A pull or a press outside does not close it, where doing so by accident would cost the shopper something. */
  isPinned?: boolean;
  /** For a sheet that is closed by its own button. Back and Escape still call `onClose`. */
  hidesCross?: boolean;
  closeTestId?: string;
  handleTestId?: string;
  titleTestId?: string;
}

/** A sheet with a title and a close button, over the whole app. It is hidden while another screen covers its own. */
export function ModalSheet({ isOpen, ...sheet }: Props) {
  const isShown = useIsInFront() && isOpen;
  useSystemBack(sheet.onClose, isShown);
  if (!isShown) return null;
  return (
    <SheetWindow aria-label={sheet.title} onRequestClose={SystemBack.closeTopLayer}>
      <Panel {...sheet} />
    </SheetWindow>
  );
}

function Panel({
  title,
  onClose,
  children,
  height,
  scrolls = true,
  isPadded = true,
  ...others
}: Omit<Props, 'isOpen'>) {
  const dismiss = () => others.isPinned || onClose();
  const { offset, panHandlers } = useSheetSlide(dismiss);
  const marginTop = useTopInset() + Spacing.extraLarge;
  const padding = isPadded && styles.padded;
  return (
    <KeyboardAvoider style={styles.layer}>
      {/* Not a `Pressable`: a browser would give it the focus, and Enter would close the sheet. */}
      <View
        aria-hidden
        onStartShouldSetResponder={() => true}
        onResponderRelease={dismiss}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[styles.sheet, { height, marginTop, transform: [{ translateY: offset }] }]}>
        <View testID={others.handleTestId} {...panHandlers} style={[styles.head, pulledByTouch]}>
          <SheetGrip />
          <CustomText
            testID={others.titleTestId}
            role="heading"
            variant="heading"
            numberOfLines={2}
            style={styles.title}
          >
            {title}
          </CustomText>
        </View>
        {!others.hidesCross && (
          <IconButton
            icon={Images.icon_close()}
            label={I18n.translate('ui_button_close')}
            testId={others.closeTestId}
            onPress={onClose}
            style={styles.close}
          />
        )}
        {scrolls ? (
          <PageScroll alwaysBounceVertical={false} contentContainerStyle={[styles.content, padding]}>
            {children}
          </PageScroll>
        ) : (
          <View style={[styles.body, padding]}>{children}</View>
        )}
        <DockedFoot button={others.button} footer={others.footer} />
      </Animated.View>
      <PressShield />
    </KeyboardAvoider>
  );
}

/**
 * The second of two quick presses is meant for the button that has opened the sheet, and would otherwise press the
 * sheet's own, which is often in the same place. `dropsSecondPress` counts from the first press, this
 * shield from the opening, which may have waited for an answer.
 */
function PressShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsUp, DOUBLE_PRESS_MS, false);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View aria-hidden onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />;
}

// A browser would treat the pull as scrolling.
const pulledByTouch = (Platform.OS === 'web' ? { touchAction: 'none' } : {}) as ViewStyle;

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: Palette.scrim },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    backgroundColor: Palette.surface,
  },
  head: { minHeight: 60, alignItems: 'center', paddingHorizontal: Spacing.touch + Spacing.small },
  title: { paddingVertical: Spacing.small, textAlign: 'center' },
  close: { position: 'absolute', top: 14, right: Spacing.smaller },
  body: { flexGrow: 1, flexShrink: 1 },
  content: { paddingBottom: Spacing.base },
  padded: { paddingTop: Spacing.smallest, paddingHorizontal: Spacing.base, gap: Spacing.base },
});
