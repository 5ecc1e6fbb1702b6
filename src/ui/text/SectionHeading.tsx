import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { Theme } from '../tokens/design-tokens';
import { CustomText } from './CustomText';

interface ViewAllProps {
  /** What the link lists more of, for screen readers: a page has many such links. */
  of?: string;
  /** "View all" unless given. */
  text?: string;
  onPress: () => void;
  isDisabled?: boolean;
  testId?: string;
}

/** The link from a few entries to all of them. */
export function ViewAllLink({
  of,
  text = I18n.translate('category_view_all'),
  onPress,
  isDisabled,
  testId,
}: ViewAllProps) {
  return (
    <CustomTouchableOpacity
      {...(testId && TestIds.testID(testId))}
      role="link"
      aria-label={of ? `${text}, ${of}` : text}
      hitSlop={14}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.link}
    >
      <CustomText variant="caption" color="accent">
        {text}
      </CustomText>
      <AppImage source={Images.mini_arrow()} style={styles.arrow} />
    </CustomTouchableOpacity>
  );
}

interface Props {
  title: string;
  /** Placed at the end of the line. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The title of a block. */
export const SectionHeading = ({ title, children, style }: Props) => (
  <View style={[styles.row, style]}>
    <CustomText role="heading" variant="heading" style={styles.title}>
      {title}
    </CustomText>
    {children}
  </View>
);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(12) },
  title: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(2) },
  arrow: { width: zeplinSize(12), height: zeplinSize(12) },
});
