import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const Label = ({ sign, text, ground }: { sign: ImageSource; text: string; ground: string }) => (
  <View style={[styles.label, { backgroundColor: ground }]}>
    <AppImage source={sign} resizeMode="contain" style={styles.sign} />
    <CustomText variant="bodyStrong" style={styles.text}>
      {text}
    </CustomText>
  </View>
);

interface Props {
  /** The price for card members and elite members. */
  memberLabelText?: string;
  eliteLabelText?: string;
  /** The texts are whole labels, not prices, and are centred. */
  isRedemption?: boolean;
}

/** The prices for members, each with the icon of its card. Hong Kong's programme has its own icon. */
export function MemberLabelModule({ memberLabelText, eliteLabelText, isRedemption }: Props) {
  if (!memberLabelText && !eliteLabelText) return null;
  const memberSign = marketFacts().hasPointrove ? Images.icon_pointrove() : Images.icon_memberPriceImg_square();
  return (
    <View style={[styles.row, isRedemption && styles.centred]}>
      {!!memberLabelText && (
        <Label
          sign={memberSign}
          text={isRedemption ? memberLabelText : I18n.translate('pdp_label_memberPrice', { R1: memberLabelText })}
          ground={Palette.accentTint}
        />
      )}
      {!!eliteLabelText && (
        <Label
          sign={Images.new_elite_card()}
          text={isRedemption ? eliteLabelText : I18n.translate('pdp_label_elitePrice', { R1: eliteLabelText })}
          ground={Palette.warningTint}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.smaller },
  centred: { justifyContent: 'center' },
  label: {
    maxWidth: '100%',
    minHeight: 33,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.smallest,
    paddingHorizontal: Spacing.smaller,
    borderRadius: Spacing.rounded.tiny,
  },
  sign: { width: 24, height: 19 },
  text: { flexShrink: 1 },
});
