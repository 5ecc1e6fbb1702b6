import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { UXCam } from '@/platform/uxcam';
import { AppImage } from '@/ui/media/AppImage';

/** The shopper's photo, filling its container. Hidden in session recordings. */
export const Selfie = ({ uri, isWhole }: { uri: string | undefined; isWhole?: boolean }) => (
  <AppImage
    ref={UXCam.occludeSensitiveView}
    source={{ uri, priority: 'high' }}
    webp={false}
    resizeMode={isWhole ? 'contain' : 'cover'}
    aria-label={I18n.translate('glowscan_your_selfie')}
    style={StyleSheet.absoluteFill}
  />
);
