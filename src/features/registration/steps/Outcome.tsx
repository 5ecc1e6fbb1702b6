import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';

interface Props {
  picture: ImageSource;
  heading: string;
  lines: string[];
  children?: ReactNode;
}

/** Shows the result of the registration. */
export const Outcome = ({ picture, heading, lines, children }: Props) => (
  <View style={styles.outcome}>
    <AppImage source={picture} resizeMode="contain" style={styles.picture} />
    <CustomText role="heading" variant="headline" style={styles.centred}>
      {heading}
    </CustomText>
    {lines.map((line) => (
      <CustomText key={line} variant="bodyLarge" color="textSecondary" style={styles.centred}>
        {line}
      </CustomText>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  outcome: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    padding: Spacing.larger,
  },
  picture: { width: '100%', height: Theme.zeplinSize(170), marginBottom: Spacing.smaller },
  centred: { textAlign: 'center' },
});
