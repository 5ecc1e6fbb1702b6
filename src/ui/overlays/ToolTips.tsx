import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { CustomText } from '../text/CustomText';
import { useAnnouncement } from '../text/use-announcement';
import { Colors, Theme, Typography } from '../tokens/design-tokens';
import { SheetPortal } from './SheetPortal';
import {
  hiddenToolTips,
  setDismissEventListener,
  setEventListener,
  showLimit,
  showToolTips,
  ToolTipsDismissEvent,
  ToolTipsEvent,
  type ToolTipsHost,
  type ToolTipsState,
} from './tool-tips-events';

const { zeplinSize, deviceWidth, deviceHeight } = Theme;
const inset = zeplinSize(12);
const margin = zeplinSize(16);
const arrow = zeplinSize(6);

interface Layout {
  /** The position on the screen at which the bubble is attached. */
  anchor: ViewStyle;
  bubble: ViewStyle;
  arrow: ViewStyle;
}

type Icon = { x: number; y: number; width: number; height: number };

function aboveOrBelow({ x, y, width, height }: Icon, isAbove: boolean): Layout {
  const isLeft = x < deviceWidth / 2;
  const toArrow = (width - arrow) / 2 + inset;
  return {
    anchor: { left: 0, right: 0, height: 0, top: isAbove ? y - 2 * arrow : y + height + 2 * arrow },
    bubble: {
      minWidth: width + 2 * inset,
      ...(isLeft
        ? { left: x - margin, maxWidth: deviceWidth - x }
        : { right: deviceWidth - x - width - inset, maxWidth: x - margin }),
      ...(isAbove ? { bottom: 0, maxHeight: y - margin } : { top: 0, maxHeight: deviceHeight - margin - height - y }),
    },
    arrow: {
      ...(isLeft ? { left: toArrow } : { right: toArrow }),
      ...(isAbove ? { bottom: -arrow, borderTopWidth: arrow } : { top: -arrow, borderBottomWidth: arrow }),
      borderLeftWidth: arrow,
      borderRightWidth: arrow,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
    },
  };
}

function beside({ x, y, width, height }: Icon, isRight: boolean): Layout {
  const isUpper = y < deviceHeight / 2;
  const toArrow = Math.floor((height - 2 * arrow) / 2) + inset;
  return {
    anchor: {
      width: 0,
      top: isUpper ? y - inset : 0,
      height: isUpper ? 0 : y + height + inset,
      left: isRight ? x + width + 2 * arrow + 5 : x - 2 * arrow,
    },
    bubble: {
      minHeight: height + 2 * inset,
      maxHeight: deviceHeight - y,
      width: 'auto',
      ...(isUpper ? { top: 0 } : { bottom: 0 }),
      ...(isRight
        ? { left: 0, maxWidth: deviceWidth - x - width - margin - 2 * arrow }
        : { right: 0, maxWidth: x - margin - 2 * arrow }),
    },
    arrow: {
      ...(isUpper ? { top: toArrow } : { bottom: toArrow }),
      ...(isRight ? { left: -arrow, borderRightWidth: arrow } : { right: -arrow, borderLeftWidth: arrow }),
      borderTopWidth: arrow,
      borderBottomWidth: arrow,
      borderTopColor: 'transparent',
      borderBottomColor: 'transparent',
    },
  };
}

/** A white bubble with an arrow that points to the control it explains. */
function Bubble(tips: Partial<ToolTipsState>) {
  if (tips.toolTipsDisplay === 'none' || !tips.toolTipsText) return null;
  const { toolTipsPosition: position = 'top' } = tips;
  const icon = {
    x: tips.toolTipsButtonX ?? 0,
    y: tips.toolTipsButtonY ?? 0,
    width: tips.toolTipsButtonWidth ?? 0,
    height: tips.toolTipsButtonHeight ?? 0,
  };
  const isVertical = position === 'top' || position === 'bottom';
  const layout = isVertical ? aboveOrBelow(icon, position === 'top') : beside(icon, position === 'right');
  return (
    <View style={[styles.anchor, layout.anchor]}>
      <View style={[styles.bubble, layout.bubble]} role="tooltip">
        <CustomText style={styles.text}>{tips.toolTipsText}</CustomText>
        <View style={[styles.arrow, layout.arrow]} />
      </View>
    </View>
  );
}

/** The bubble, and the events with which any control shows one: `ToolTips.show(view, text)`. */
export const ToolTips = Object.assign(Bubble, {
  ToolTipsEvent,
  ToolTipsDismissEvent,
  setEventListener,
  setDismissEventListener,
  show: showToolTips,
  showLimit,
});

/** The state of the bubble that the events ask for. */
function useToolTips(): ToolTipsState {
  const [state, setState] = useState(hiddenToolTips);
  useEffect(() => {
    const host: ToolTipsHost = {
      state: hiddenToolTips,
      setState(change, done) {
        host.state = { ...host.state, ...change };
        setState(host.state);
        done?.();
      },
    };
    const listeners = [setEventListener(host), setDismissEventListener(host)];
    return () => {
      listeners.forEach(AppEvents.removeEventListener);
      clearTimeout(host.toolTipsTimeout);
    };
  }, []);
  return state;
}

/** Shows the tool tips of all screens. The root component renders it once; screens need none of their own. */
export function ToolTipsLayer() {
  const tips = useToolTips();
  useAnnouncement(tips.toolTipsDisplay === 'flex' ? tips.toolTipsText : undefined, tips.refreshCount);
  return (
    <SheetPortal>
      {/* Always rendered: screen readers announce changes inside it, not its appearance. */}
      <View aria-live="polite" style={styles.layer}>
        <Bubble {...tips} />
      </View>
    </SheetPortal>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999, elevation: 8, pointerEvents: 'none' },
  anchor: { position: 'absolute' },
  bubble: {
    position: 'absolute',
    padding: inset,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: zeplinSize(1),
    borderColor: Colors.white,
    borderRadius: zeplinSize(10),
    backgroundColor: Colors.white,
    // A shadow around the bubble and its arrow together.
    ...Platform.select<ViewStyle>({
      web: { filter: 'drop-shadow(0 2px 4px rgba(12, 51, 58, 0.4))' },
      default: {
        shadowColor: 'black',
        shadowOffset: { width: 0, height: zeplinSize(2) },
        shadowOpacity: 0.5,
        shadowRadius: 3,
        elevation: 8,
      },
    }),
  },
  text: { fontSize: Typography.zeplin.font12, lineHeight: zeplinSize(17) },
  arrow: { position: 'absolute', width: 0, height: 0, borderColor: Colors.white },
});
