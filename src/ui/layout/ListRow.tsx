import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import type { ImageSource } from '../media/image-source';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Spacing, Theme } from '../tokens/design-tokens';

interface Props {
  title: string;
  /** A second line. */
  description?: string;
  /** The current setting or choice, at the end of the line. */
  value?: string;
  icon?: ImageSource;
  /** Placed before the chevron: a badge. A control is only allowed in a row that is not pressed itself. */
  trailing?: ReactNode;
  /** Makes the row a button with a chevron. */
  onPress?: () => void;
  disabled?: boolean;
  /** Masks description and value in session recordings. */
  shouldUxcamBlur?: boolean;
  testId?: string;
  style?: StyleProp<ViewStyle>;
}

/** A line of a menu or of a list of facts. */
export function ListRow({ title, description, value, icon, trailing, onPress, disabled, testId, ...others }: Props) {
  const { shouldUxcamBlur } = others;
  const frame = {
    ...(testId && TestIds.testID(testId)),
    style: [styles.row, disabled && styles.disabled, others.style],
  };
  const content = (
    <>
      {icon && <AppImage source={icon} resizeMode="contain" style={styles.icon} />}
      <View style={styles.texts}>
        <CustomText variant="body">{title}</CustomText>
        {!!description && (
          <CustomText variant="caption" color="textMuted" shouldUxcamBlur={shouldUxcamBlur}>
            {description}
          </CustomText>
        )}
      </View>
      {!!value && (
        <CustomText variant="body" color="textMuted" shouldUxcamBlur={shouldUxcamBlur} style={styles.value}>
          {value}
        </CustomText>
      )}
      {trailing}
    </>
  );
  if (!onPress) return <View {...frame}>{content}</View>;
  return (
    <CustomTouchableOpacity
      {...frame}
      aria-label={[title, description, value].filter(Boolean).join(', ')}
      disabled={disabled}
      onPress={() => onPress()}
    >
      {content}
      <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: Theme.zeplinSize(52),
    paddingVertical: Spacing.smaller,
    paddingHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
  },
  disabled: { opacity: 0.45 },
  icon: { width: 24, height: 24 },
  texts: { flex: 1 },
  value: { maxWidth: '55%', textAlign: 'right' },
  chevron: { width: 16, height: 16 },
});
