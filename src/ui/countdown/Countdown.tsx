import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatHours } from '@/basics/countdown';
import { CustomText } from '../text/CustomText';
import { Palette, Theme, Typography } from '../tokens/design-tokens';
import { useCountdown } from './use-countdown';

interface Props {
  /** The deadline, by the clock that `now` reads. */
  until: number;
  /** The server's clock by default. */
  now?: () => number;
  onFinish?: () => void;
  /** The colour of the colons between the boxes: white suits a picture or a coloured band. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The remaining hours, minutes and seconds, each in a box. */
export function Countdown({ until, now, onFinish, color = Palette.textOnDark, style }: Props) {
  const parts = formatHours(useCountdown(until, { now, onEnd: onFinish })).split(':');
  return (
    <View accessible role="timer" aria-label={parts.join(':')} style={[styles.row, style]}>
      {parts.map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: hours, minutes and seconds keep their places
        <View key={index} style={styles.row}>
          {index > 0 && <CustomText style={[styles.colon, { color }]}>:</CustomText>}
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
    backgroundColor: Palette.action,
  },
  digits: {
    fontSize: font12,
    lineHeight: zeplinSize(18),
    fontFamily: Typography.fontFamily.medium,
    fontVariant: ['tabular-nums'],
    color: Palette.textOnDark,
  },
  colon: { marginHorizontal: zeplinSize(2), fontSize: font12 },
});
