import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Palette, Spacing } from '../tokens/design-tokens';
import { CustomText } from './CustomText';

const tones = {
  offer: { backgroundColor: Palette.price, color: Palette.textOnDark },
  softOffer: { backgroundColor: Palette.priceTint, color: Palette.price },
  highlight: { backgroundColor: Palette.highlight, color: Palette.text },
  warning: { backgroundColor: Palette.warningTint, color: Palette.warning },
  error: { backgroundColor: Palette.errorTint, color: Palette.error },
  outline: { borderColor: Palette.border, color: Palette.text },
};

interface Props {
  text: string;
  tone: keyof typeof tones;
  style?: StyleProp<TextStyle>;
}

/** A word or two on a coloured background. For something to press or choose, use a `Chip`. */
export const Tag = ({ text, tone, style }: Props) => (
  <CustomText variant="captionStrong" numberOfLines={1} style={[styles.tag, tones[tone], style]}>
    {text}
  </CustomText>
);

const styles = StyleSheet.create({
  tag: {
    // The text beside it gives way, as on phones.
    flexShrink: 0,
    overflow: 'hidden',
    paddingHorizontal: Spacing.smaller,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: Spacing.smallest,
  },
});
