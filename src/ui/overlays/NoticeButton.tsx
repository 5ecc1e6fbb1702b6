import { useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { showToolTips, type ToolTipsPosition } from '@/ui/overlays/tool-tips-events';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const SIDE = 18;

/** An information icon that shows its text as a tool tip. */
export function NoticeButton({ text, position }: { text: string; position: ToolTipsPosition }) {
  const icon = useRef<View>(null);
  return (
    <CustomTouchableOpacity
      ref={icon}
      aria-label={text}
      hitSlop={(Spacing.touch - SIDE) / 2}
      onPress={() => showToolTips(icon.current, text, position)}
    >
      <AppImage source={Images.icon_information()} tintColor={Palette.textMuted} style={styles.icon} />
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({ icon: { width: SIDE, height: SIDE } });
