import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { useTillCode } from './till-code';

interface Props {
  value?: string | null;
  /** The length of a side. */
  size: number;
  /** The white margin within that size. It can be 0 on a white background. */
  quietZone?: number;
  /** A cashier scans it: it stays in sight when the connection is lost. */
  isForTill?: boolean;
  'aria-label'?: string;
}

/** A QR code, black on white and hidden from session recordings. Empty without a value, or with one too long. */
export function QrCode({ value, size, quietZone = size / 12, isForTill = false, 'aria-label': label }: Props) {
  useTillCode(isForTill && !!value);
  const box = { width: size, height: size };
  if (!value) return <View style={box} />;
  return (
    <View
      ref={UXCam.occludeSensitiveView}
      accessible
      role="img"
      aria-label={label ?? I18n.translate('codes_label_qrCode')}
      style={box}
    >
      <QRCode value={value} size={size} quietZone={quietZone} color="black" onError={() => undefined} />
    </View>
  );
}
