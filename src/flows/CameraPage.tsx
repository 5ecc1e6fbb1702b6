import { type ReactNode, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useCameraAccess } from '@/flows/use-camera-access';
import { hasSettings } from '@/platform/open-address';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppBar } from '@/ui/layout/AppBar';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme } from '@/ui/tokens/design-tokens';

interface Props {
  children: (camera: { flash: boolean; onCameraError: () => void }) => ReactNode;
  /** Shown instead when the camera is refused, missing or in use. */
  withoutCamera?: ReactNode;
}

/** A full-screen camera page with a back button and the torch. The camera is off while another page covers it. */
export function CameraPage({ children, withoutCamera }: Props) {
  const { access, onCameraError } = useCameraAccess(hasSettings || !withoutCamera);
  const isInFront = useIsInFront();
  const [flash, setFlash] = useState(false);
  if (access === 'none' && withoutCamera) return withoutCamera;

  const torch = (
    <CustomTouchableOpacity
      role="switch"
      aria-checked={flash}
      aria-label={I18n.translate('search_scan_button_torch')}
      hitSlop={12}
      onPress={() => setFlash(!flash)}
      style={styles.torch}
    >
      <AppImage source={flash ? Images.icon_flash_select() : Images.icon_flash()} style={styles.icon} />
    </CustomTouchableOpacity>
  );
  return (
    <View style={styles.page}>
      {isInFront && <StatusBar barStyle="light-content" />}
      {access === 'allowed' && isInFront && children({ flash, onCameraError })}
      {access === 'none' && (
        <CustomText variant="bodyLarge" color="textOnDark" style={styles.refused}>
          {I18n.translate('search_scan_label_no_camera')}
        </CustomText>
      )}
      <AppBar
        showBack
        tintColor={Colors.white}
        // Keeps the white controls visible in front of a bright picture.
        bgColor={Colors.black50}
        rightButtons={access === 'allowed' ? torch : undefined}
        style={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.black },
  refused: { padding: Spacing.large, textAlign: 'center' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  torch: { paddingHorizontal: Theme.zeplinSize(12) },
  icon: { width: Theme.zeplinSize(15), height: Theme.zeplinSize(21) },
});
