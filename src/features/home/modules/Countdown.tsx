import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

const inSight = (end: number, now: number) => Math.max(0, Math.trunc((end - now) / 1000)) || 0;

interface Props {
  /** The moment it counts to, by the clock that `now` reads. */
  until: number;
  now?: () => number;
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Hours, minutes and seconds that are left. It reads the clock each time, so it is right after a sleep as well. */
export function Countdown({ until, now = Date.now, onFinish, style }: Props) {
  const [left, setLeft] = useState(() => inSight(until, now()));
  const finish = useRef(onFinish);
  finish.current = onFinish;

  useEffect(() => {
    let last = inSight(until, now());
    setLeft(last);
    if (last === 0) return;
    const timer = setInterval(() => {
      last = inSight(until, now());
      setLeft(last);
      if (last > 0) return;
      clearInterval(timer);
      finish.current?.();
    }, 1000);
    return () => clearInterval(timer);
  }, [until, now]);

  const parts = [Math.trunc(left / 3600), Math.trunc(left / 60) % 60, left % 60].map((part) =>
    String(part).padStart(2, '0'),
  );
  return (
    <View accessible role="timer" aria-label={parts.join(':')} style={[styles.row, style]}>
      {parts.map((part, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds keep their places
        <View key={place} style={styles.row}>
          {place > 0 && <CustomText style={styles.colon}>:</CustomText>}
          <View style={styles.box}>
            <CustomText style={styles.digits}>{part}</CustomText>
          </View>
        </View>
      ))}
    </View>
  );
}

const { zeplinSize } = Theme;
const { font12 } = Typography.zeplin;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    minWidth: zeplinSize(20),
    paddingHorizontal: zeplinSize(2),
    alignItems: 'center',
    borderRadius: zeplinSize(4),
    backgroundColor: Colors.black,
  },
  digits: {
    fontSize: font12,
    lineHeight: zeplinSize(18),
    fontFamily: Typography.fontFamily.medium,
    fontVariant: ['tabular-nums'],
    color: Colors.white,
  },
  colon: { marginHorizontal: zeplinSize(2), fontSize: font12, color: Colors.white },
});
