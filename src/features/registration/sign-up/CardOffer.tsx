import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { TermsAndPrivacy } from '@/features/dynamic-form';
import type { FormField } from '@/records/form';
import { useAppSelector } from '@/store/use-app-selector';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { AppImage } from '@/ui/media/AppImage';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { BenefitsLink } from '../singapore/BenefitsLink';

interface Props {
  /** The form's field with the offer. */
  offer: FormField;
  isSelected: boolean;
  onChangeSelected(isSelected: boolean): void;
}

function SingaporeBenefits() {
  return (
    <>
      <View style={styles.benefits}>
        <AppImage source={PageImages.sg_signup_img_4_new()} resizeMode="contain" style={styles.picture} />
        <View style={styles.words}>
          <CustomText variant="bodyStrong">{I18n.translate('sg_signup_info_rightSubtitle')}</CustomText>
          <CustomText variant="body" color="textSecondary">
            {I18n.translate('sg_signup_info_rightText')}
          </CustomText>
        </View>
      </View>
      <BenefitsLink />
    </>
  );
}

/** The member card that a newcomer can buy together with the account. Singapore has separate texts for it. */
export function CardOffer({ offer: { label = '', additionalInfo }, isSelected, onChangeSelected }: Props) {
  const inSingapore = useAppSelector(({ store }) => marketFacts(store.region).offersCardFirst);
  const name = inSingapore ? I18n.translate('sg_signup_info_rightTitle') : MessageCatalogue.getMessage(label) || label;
  if (!name) return null;
  return (
    <View style={[styles.offer, isSelected && styles.selected]}>
      <Checkbox label={name} isChecked={isSelected} onChange={onChangeSelected} testId="card-offer" />
      {additionalInfo ? <TermsAndPrivacy content={additionalInfo} /> : null}
      {inSingapore && <SingaporeBenefits />}
    </View>
  );
}

const styles = StyleSheet.create({
  offer: {
    marginHorizontal: Spacing.base,
    marginTop: Spacing.base,
    paddingHorizontal: Spacing.small,
    paddingBottom: Spacing.small,
    borderWidth: 1,
    borderColor: Palette.divider,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.accentTint,
  },
  selected: { borderColor: Palette.accent },
  benefits: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, marginTop: Spacing.smaller },
  picture: { width: 80, height: 64 },
  words: { flex: 1 },
});
