import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { VoiceHandlers } from './speech-mode';
import { VoiceSession } from './voice-session';

/** The area around the bar in which a press begins, and how far the finger may move out of it without cancelling. */
const MARGIN = 10;
const SLIP = { top: 50, side: 100 };

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Whether the finger is still near the bar. */
const isNear = ({ pageX, pageY }: GestureResponderEvent['nativeEvent'], bar: Box) =>
  pageX > bar.left - MARGIN - SLIP.side &&
  pageX < bar.right + MARGIN + SLIP.side &&
  pageY > bar.top - MARGIN - SLIP.top &&
  pageY < bar.bottom + MARGIN;

/** Push to talk: the recognised phrase is passed to the page, which shows and searches it. */
export function VoiceRecordView(props: VoiceHandlers) {
  const [{ isHeld, isResting }, setState] = useState({ isHeld: false, isResting: false });
  const handlers = useRef(props);
  handlers.current = props;
  const [session] = useState(() => new VoiceSession(() => handlers.current, setState));
  const bar = useRef<View>(null);
  const buttonBox = useRef<Box>(undefined);

  useEffect(() => {
    session.open();
    return () => session.close();
  }, [session]);

  const pressIn = () => {
    buttonBox.current = undefined;
    bar.current?.measure((_x, _y, width, height, left, top) => {
      buttonBox.current = { left, top, right: left + width, bottom: top + height };
    });
    session.pressIn();
  };
  const follow = (event: GestureResponderEvent) => {
    if (buttonBox.current && !isNear(event.nativeEvent, buttonBox.current)) session.pressOut(true);
  };

  return (
    <View style={styles.row}>
      <CustomTouchableOpacity
        ref={bar}
        activeOpacity={1}
        disabled={isResting}
        hitSlop={MARGIN}
        // The system must not end the press itself before `follow` can distinguish a cancel from a release.
        pressRetentionOffset={1000}
        onPressIn={pressIn}
        onPressMove={follow}
        onPressOut={() => session.pressOut()}
        style={[styles.bar, isHeld && styles.held]}
      >
        <AppImage source={Images.icon_speakrecord()} style={styles.icon} />
        <CustomText style={styles.label}>{I18n.translate('search_main_label_voice_tilte')}</CustomText>
      </CustomTouchableOpacity>
    </View>
  );
}

const { zeplinSize } = Theme;
const height = zeplinSize(42);
const styles = StyleSheet.create({
  row: { height: zeplinSize(48), alignItems: 'center', justifyContent: 'center' },
  bar: {
    height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(6),
    paddingHorizontal: zeplinSize(24),
    borderTopLeftRadius: height / 2,
    borderTopRightRadius: height / 2,
    backgroundColor: Colors.white,
    transform: [{ translateY: zeplinSize(3) }],
  },
  held: { backgroundColor: '#f3f3f3' },
  icon: { width: zeplinSize(24), height: zeplinSize(24) },
  label: { fontSize: Typography.zeplin.font12 },
});
