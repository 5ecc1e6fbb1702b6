import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { formatMinutes } from '@/basics/countdown';
import { I18n } from '@/config/language/i18n';
import { useCountdown } from '@/ui/countdown/use-countdown';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  /** In minutes. Read once: pass a new `key` for another value. */
  initialTime: number;
  onTimerElapsed?: () => void;
  showLabel?: boolean;
  numberStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** The remaining minutes and seconds to show a code at the till. They continue in the background. */
export function TimerCountdown({ initialTime, onTimerElapsed, showLabel, ...look }: Props) {
  const [deadline] = useState(() => Date.now() + Math.round(initialTime * 60) * 1000);
  const seconds = useCountdown(deadline, { now: Date.now });
  const isOver = seconds === 0;
  const onOver = useEffectEvent(() => onTimerElapsed?.());
  useEffect(() => {
    if (isOver) onOver();
  }, [isOver]);

  const time = formatMinutes(seconds).slice(-5);
  const unit = (digits: string, label: string) => (
    <View style={styles.unit}>
      <CustomText variant="display" style={[styles.digits, look.numberStyle]}>
        {digits}
      </CustomText>
      {showLabel && (
        <CustomText variant="caption" color="textMuted" style={look.labelStyle}>
          {I18n.translate(label)}
        </CustomText>
      )}
    </View>
  );
  return (
    <View accessible role="timer" aria-label={time} style={styles.row}>
      {unit(time.slice(0, 2), 'promotion_mcoupon_qrcode_label_minutes')}
      <CustomText variant="display" style={look.separatorStyle}>
        :
      </CustomText>
      {unit(time.slice(3), 'promotion_mcoupon_qrcode_label_second')}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.smaller },
  unit: { minWidth: 52, alignItems: 'center' },
  digits: { fontVariant: ['tabular-nums'] },
});
