import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UXCam } from '@/platform/uxcam';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  icon: ImageSource;
  iconSize?: number;
  name: string;
  /** Lines under the name. */
  children?: ReactNode;
  /** For one of several choices; otherwise the row opens a page. */
  isSelected?: boolean;
  onPress(): void;
}

/** A way of delivery or a chain of stores, pressed as a whole. */
export function MethodRow({ icon, iconSize = 24, name, children, isSelected, onPress }: Props) {
  const isChoice = isSelected !== undefined;
  const mark = isSelected ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected();
  return (
    <CustomTouchableOpacity
      role={isChoice ? 'radio' : 'button'}
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      <AppImage source={icon} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
      <View ref={UXCam.occludeSensitiveView} style={styles.texts}>
        <CustomText variant="bodyStrong">{name}</CustomText>
        {children}
      </View>
      <AppImage source={isChoice ? mark : Images.icon_arrow_gray()} style={isChoice ? styles.mark : styles.chevron} />
    </CustomTouchableOpacity>
  );
}

/** A small line of a row; nothing without a text. */
export const RowNote = ({ text }: { text?: string | false }) =>
  text ? (
    <CustomText variant="caption" color="textMuted">
      {text}
    </CustomText>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: Spacing.base, gap: Spacing.small },
  texts: { flex: 1, gap: Spacing.tiny },
  mark: { width: 20, height: 20 },
  chevron: { width: 16, height: 16 },
});
