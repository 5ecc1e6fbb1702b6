import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import type { BankDayPromotion } from '@/records/cart';
import { isOfProgramme } from '@/rules/bag/bank-promotions';
import { Button } from '@/ui/buttons/Button';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { htmlToText } from '@/ui/html/html-blocks';
import { Chip } from '@/ui/inputs/Chip';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { asksForEnrolment } from './bank-rules';
import { SheetBlock } from './SheetBlock';
import type { BankPromotions } from './use-bank-promotions';

function DiscountRow({ promotion, bank }: { promotion: BankDayPromotion; bank: BankPromotions }) {
  const { uid = '', banner, description = '' } = promotion;
  const isSelected = bank.selected.includes(uid);
  const label = I18n.translate(isSelected ? 'bank_promotion_btn_applied' : 'bank_promotion_btn_apply');
  const press = { 'aria-label': `${label}, ${htmlToText(description)}`, onPress: () => bank.press(promotion) };
  const awaitsEnrolment = asksForEnrolment(promotion) && !bank.isEnrolled;
  return (
    <View style={[styles.row, isSelected && styles.applied, awaitsEnrolment && styles.covered]}>
      {!!banner?.url && (
        <AppImage
          source={{ uri: EnvConstants.TOLVARY_IMAGE() + banner.url }}
          resizeMode="contain"
          style={styles.banner}
        />
      )}
      <View style={styles.texts}>
        {asksForEnrolment(promotion) && bank.isEnrolled && (
          <CustomText variant="captionStrong" color="success">
            {I18n.translate('bank_promotion_label_enrolled')}
          </CustomText>
        )}
        <HtmlContentView source={description} />
      </View>
      {awaitsEnrolment ? (
        <Button isSmall label={I18n.translate('bank_promotion_btn_enroll_now')} onPress={bank.linkCard} />
      ) : isSelected ? (
        <Chip isSelected isRemovable label={label} disabled={bank.busyWith === uid} {...press} />
      ) : (
        <Button isSmall label={label} isBusy={bank.busyWith === uid} {...press} />
      )}
    </View>
  );
}

/** Discounts for certain payment methods. Those of Hong Kong's card programme are shown by `CardProgramme`. */
export function BankDiscounts({ bank }: { bank: BankPromotions }) {
  const offers = bank.offered.filter((promotion) => !isOfProgramme(promotion));
  if (offers.length === 0) return null;
  return (
    <SheetBlock title={I18n.translate('mybag_promotioncentre_lable_enjoyThePromotionDiscounts')}>
      {offers.map((promotion) => (
        <DiscountRow key={promotion.uid} promotion={promotion} bank={bank} />
      ))}
    </SheetBlock>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: Spacing.small,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    borderWidth: 1,
    borderColor: Palette.border,
    borderRadius: Spacing.rounded.small,
  },
  applied: { borderColor: Palette.accent, backgroundColor: Palette.accentTint },
  covered: { backgroundColor: Palette.fill },
  banner: { width: 56, height: 40 },
  texts: { flex: 1 },
});
