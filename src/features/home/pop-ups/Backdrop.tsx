import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { DialogPage } from '@/ui/overlays/DialogPage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Colors, Theme } from '@/ui/tokens/design-tokens';

interface BackdropProps {
  /** The pop-up's name, for screen readers. */
  label: string;
  children: ReactNode;
}

/** Darkens the screen below a pop-up. */
export const Backdrop = ({ label, children }: BackdropProps) => (
  <DialogPage {...TestIds.testID(TestIds.popupAd)} label={label} style={styles.backdrop}>
    {children}
  </DialogPage>
);

interface CloseProps {
  onPress: () => void;
  picture?: ImageSource;
  style?: StyleProp<ViewStyle>;
}

export const CloseButton = ({ onPress, picture = Images.icon_close(), style }: CloseProps) => (
  <CustomTouchableOpacity
    {...TestIds.testID(TestIds.closeAdsBtn)}
    aria-label={I18n.translate('home_popup_button_close')}
    hitSlop={10}
    onPress={onPress}
    style={[styles.close, style]}
  >
    <AppImage source={picture} tintColor={Colors.black} resizeMode="contain" style={styles.cross} />
  </CustomTouchableOpacity>
);

/** The close button of a pop-up that fills the screen. */
export const CornerCloseButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton onPress={onPress} style={[styles.corner, { top: useTopInset() + zeplinSize(20) }]} />
);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(12, 51, 58, 0.7)' },
  close: {
    width: zeplinSize(36),
    height: zeplinSize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: zeplinSize(18),
    backgroundColor: Colors.white,
  },
  corner: { position: 'absolute', right: zeplinSize(20) },
  cross: { width: zeplinSize(16), height: zeplinSize(16) },
});
