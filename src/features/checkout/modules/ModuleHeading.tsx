import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  icon: ImageSource;
  title: string;
  /** The current choice, or the options. */
  text?: string;
  /** The text is personal, and masked in session recordings. */
  isPrivate?: boolean;
  /** The text says what is wrong. */
  isWarning?: boolean;
  /** Shown before the arrow. */
  trailing?: ReactNode;
  onPress?(): void;
}

/** The header of a checkout card. With `onPress` it is a button, and fills the card's margins. */
export function ModuleHeading({ icon, title, text, isPrivate, isWarning, trailing, onPress }: Props) {
  const content = (
    <>
      <AppImage source={icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <CustomText variant="bodyStrong" role={onPress ? undefined : 'heading'}>
          {title}
        </CustomText>
        {!!text && (
          <CustomText variant="caption" color={isWarning ? 'error' : 'textSecondary'} shouldUxcamBlur={isPrivate}>
            {text}
          </CustomText>
        )}
      </View>
      {trailing}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <CustomTouchableOpacity
      aria-label={text ? `${title}, ${text}` : title}
      onPress={() => onPress()}
      style={[styles.row, styles.pressed]}
    >
      {content}
      <AppImage source={Images.icon_arrow_gray()} style={styles.arrow} />
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  pressed: { margin: -Spacing.base, padding: Spacing.base },
  icon: { width: 28, height: 24 },
  texts: { flex: 1, gap: 2 },
  arrow: { width: 16, height: 16 },
});
