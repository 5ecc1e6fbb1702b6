import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** The aqua background that continues the top bar. */
export const WalletHead = ({ children }: { children: ReactNode }) => <View style={styles.head}>{children}</View>;

interface FaceProps {
  caption: string;
  figure?: string;
  /** Shown on the right. */
  children?: ReactNode;
}

export const WalletFace = ({ caption, figure, children }: FaceProps) => (
  <View style={styles.face}>
    <View style={styles.texts}>
      <CustomText variant="body" color="onBrand">
        {caption}
      </CustomText>
      {!!figure && (
        <CustomText variant="display" color="onBrand" shouldUxcamBlur>
          {figure}
        </CustomText>
      )}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: {
    gap: Spacing.base,
    padding: Spacing.base,
    borderBottomLeftRadius: Spacing.rounded.base,
    borderBottomRightRadius: Spacing.rounded.base,
    backgroundColor: Palette.brand,
  },
  face: { flexDirection: 'row', alignItems: 'center', gap: Spacing.base },
  texts: { flex: 1 },
});
