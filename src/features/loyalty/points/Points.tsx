import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText, type CustomTextProps } from '@/ui/text/CustomText';
import { formatPoints } from '@/ui/text/format-points';
import { Spacing, TextStyles } from '@/ui/tokens/design-tokens';

/** A number of points in words, for screen readers. */
export const pointsLabel = (points: number) => I18n.translate('redemption_label_points', { R1: formatPoints(points) });

interface Props extends Pick<CustomTextProps, 'variant' | 'color' | 'shouldUxcamBlur'> {
  points: number;
  /** Shown instead of the bare number: "Total: 500". */
  text?: string;
}

/** A number of points with their sign. */
export function Points({ points, text, variant = 'bodyStrong', ...look }: Props) {
  const size = Math.round(Number(TextStyles[variant].fontSize) * 1.05);
  return (
    <View accessible role="group" aria-label={text ?? pointsLabel(points)} style={styles.row}>
      <CustomText variant={variant} {...look}>
        {text ?? formatPoints(points)}
      </CustomText>
      <AppImage source={PageImages.icon_redemption_centre_wIcon()} style={{ width: size, height: size }} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest } });
