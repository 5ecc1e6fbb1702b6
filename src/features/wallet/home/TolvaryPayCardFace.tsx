import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { GetCardType } from '@/features/payment';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  cardNumber?: string;
  cardName?: string;
  /** The card's index among the member's, which determines its colour. */
  index: number;
}

const grounds = ['card1', 'card2', 'card3', 'card4'] as const;

function logoOf(cardNumber: string) {
  // The card type is detected from a complete number, and this one is masked.
  const brand = GetCardType(cardNumber.replace(/[\s-]/g, '').replace(/\D/g, '0'));
  if (brand === 'Mastercard') return Images.logo_mastercard_large();
  return brand === 'AMEX' ? Images.logo_americaexpress_large() : Images.logo_visa_large();
}

/** The front of a card that is bound to the one-click pay. */
export const TolvaryPayCardFace = ({ cardNumber = '', cardName, index }: Props) => (
  <View style={styles.face}>
    <AppImage source={Images[grounds[index] ?? 'card5']()} resizeMode="cover" style={StyleSheet.absoluteFill} />
    <CustomText variant="captionStrong" color="textOnDark" numberOfLines={1} shouldUxcamBlur>
      {cardName}
    </CustomText>
    <View aria-hidden>
      <CustomText variant="tag" color="textOnDark">
        {I18n.translate('eWallet_Tolvarypay_cardno')}
      </CustomText>
      <CustomText variant="bodyStrong" color="textOnDark" numberOfLines={1} shouldUxcamBlur>
        {cardNumber}
      </CustomText>
    </View>
    <AppImage source={logoOf(cardNumber)} resizeMode="contain" style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  face: { overflow: 'hidden', padding: Spacing.smaller, borderRadius: Spacing.rounded.small },
  logo: { width: 30, height: 30 },
});
