import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { splitSeconds } from '@/basics/countdown';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';
import { useCountdown } from '@/ui/countdown/use-countdown';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const DAY = 86_400_000;

/** Counts down 24 hours from its first render. */
export function CampaignCountdown() {
  const [deadline] = useState(() => serverNow() + DAY);
  const { days, hours, minutes, seconds } = splitSeconds(useCountdown(deadline));
  const parts = [
    [days, 'gg_campaign_counter_day'],
    [hours, 'gg_campaign_counter_hour'],
    [minutes, 'gg_campaign_counter_minute'],
    [seconds, 'gg_campaign_counter_second'],
  ] as const;
  return (
    <View role="timer" style={styles.box}>
      {parts.map(([count, unitKey]) => (
        <View key={unitKey} style={styles.part}>
          <CustomText variant="headline" style={styles.digits}>
            {String(count).padStart(2, '0')}
          </CustomText>
          <CustomText variant="caption" color="textSecondary">
            {I18n.translate(unitKey)}
          </CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
  part: { flex: 1, alignItems: 'center' },
  digits: { fontVariant: ['tabular-nums'] },
});
