import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from './Block';

interface Props {
  /** Over the area that is pressed. */
  heading?: string;
  /** A part of it. */
  title?: string;
  children: ReactNode;
  onPress: () => void;
  testId?: string;
}

/** A block that opens a page with more details. Its texts are its name. */
export const PressableBlock = ({ heading, title, children, onPress, testId }: Props) => (
  <Block>
    {!!heading && (
      <CustomText variant="heading" style={styles.heading}>
        {heading}
      </CustomText>
    )}
    <CustomTouchableOpacity {...(testId && TestIds.testID(testId))} role="link" onPress={onPress} style={styles.row}>
      <View style={styles.content}>
        {!!title && <CustomText variant="heading">{title}</CustomText>}
        {children}
      </View>
      <AppImage source={Images.icon_arrow_gray()} style={styles.chevron} />
    </CustomTouchableOpacity>
  </Block>
);

const styles = StyleSheet.create({
  heading: { marginBottom: Spacing.smallest },
  row: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  content: { flex: 1, gap: Spacing.smaller },
  chevron: { width: 16, height: 16 },
});
