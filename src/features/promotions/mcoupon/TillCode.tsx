import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';
import { announce } from '@/platform/announce';
import { raiseBrightness } from '@/platform/brightness';
import { QrCode } from '@/ui/codes/QrCode';
import { Card } from '@/ui/layout/Card';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { CustomText } from '@/ui/text/CustomText';
import { Theme } from '@/ui/tokens/design-tokens';
import { TimerCountdown } from './TimerCountdown';

interface Props {
  code: string;
  /** By the server's clock. Without one the code stays while the page is open. */
  deadline?: number;
  onElapsed: () => void;
}

/** The code for the cashier, and how long it is valid. */
export function TillCode({ code, deadline, onElapsed }: Props) {
  const isInFront = useIsInFront();
  useEffect(() => (isInFront ? raiseBrightness() : undefined), [isInFront]);
  const hint = I18n.translate('promotion_mcoupon_qrcode_label_hint');
  useEffect(() => announce(hint), [hint]);
  return (
    <Card testID="mcoupon-code" style={styles.card}>
      <CustomText variant="body" color="textSecondary" style={styles.centred}>
        {hint}
      </CustomText>
      <QrCode isForTill value={code} size={Theme.zeplinSize(180)} />
      <CustomText variant="heading" shouldUxcamBlur>
        {code}
      </CustomText>
      {deadline !== undefined && (
        <TimerCountdown
          key={deadline}
          initialTime={(deadline - serverNow()) / 60_000}
          onTimerElapsed={onElapsed}
          showLabel
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { alignItems: 'center' }, centred: { textAlign: 'center' } });
