import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

interface Props {
  picture: ImageSource;
  title: string;
  text: string;
  /** Fills the page, when there is nothing else to show. */
  isAlone?: boolean;
  children?: ReactNode;
}

/** How the payment has ended, in a picture and two lines. */
export const ResultHeading = ({ picture, title, text, isAlone, children }: Props) => (
  <View role="status" style={[styles.heading, isAlone && styles.alone]}>
    <AppImage source={picture} resizeMode="contain" style={isAlone ? styles.large : styles.small} />
    <CustomText role="heading" variant="headline" style={styles.centred}>
      {title}
    </CustomText>
    <CustomText variant="body" color="textSecondary" shouldUxcamBlur style={styles.centred}>
      {text}
    </CustomText>
    {children}
  </View>
);

const square = (size: number) => ({ width: Theme.zeplinSize(size), height: Theme.zeplinSize(size) });

const styles = StyleSheet.create({
  heading: { alignItems: 'center', gap: Spacing.smaller, paddingHorizontal: Spacing.base },
  alone: { flexGrow: 1, justifyContent: 'center' },
  small: square(104),
  large: square(154),
  centred: { textAlign: 'center' },
});
