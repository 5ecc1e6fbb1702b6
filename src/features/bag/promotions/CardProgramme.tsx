import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import { isOfProgramme } from '@/rules/bag/bank-promotions';
import { formatMoney } from '@/rules/product/currency';
import { MemberSession } from '@/session/member-session';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { htmlToText } from '@/ui/html/html-blocks';
import { CheckMark } from '@/ui/inputs/Checkbox';
import { Switch } from '@/ui/inputs/Switch';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useIsLate } from '@/ui/states/use-layout-shift-delay';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { isWorthOffering } from './bank-rules';
import { SheetBlock } from './SheetBlock';
import type { BankPromotions } from './use-bank-promotions';

interface OfferProps {
  promotion: BankDayPromotion;
  bank: BankPromotions;
  /** The shopper does not pay with the linked card. */
  isDeclined: boolean;
}

function OfferLine({ promotion, bank, isDeclined }: OfferProps) {
  const { uid = '', description = '' } = promotion;
  if (isDeclined) {
    return (
      <View style={styles.line}>
        <AppImage source={Images.bank_promo_discount_cross()} style={styles.mark} />
        <HtmlContentView source={description.trim()} textStyle={styles.crossed} style={styles.rest} />
      </View>
    );
  }
  const isSelected = bank.selected.includes(uid);
  return (
    <CustomTouchableOpacity
      role="checkbox"
      aria-label={htmlToText(description)}
      aria-checked={isSelected}
      activeOpacity={1}
      onPress={() => bank.press(promotion)}
      style={styles.line}
    >
      {bank.busyWith === uid ? (
        <ActivityIndicator aria-hidden color={Palette.accent} />
      ) : (
        <CheckMark isChecked={isSelected} />
      )}
      <HtmlContentView source={description.trim()} style={styles.rest} />
    </CustomTouchableOpacity>
  );
}

function PointsEarned({ cart }: { cart: CartWsDTO }) {
  const { VIP_X_POINT, NON_VIP_X_POINT } = BuConfigFlags._getBuConfigList().BANK_PROMOTION ?? {};
  const isVip = MemberSession.getMemberType() === MemberSession.MemberType.pointroveVIP;
  const times = AppConfigHelper.validPointrovePointPromoIsVIP(cart, isVip) ? VIP_X_POINT : NON_VIP_X_POINT;
  if (!times) return null;
  return (
    <View style={styles.points}>
      <AppImage source={Images.icon_pointrove_thankyoupage()} style={styles.mark} />
      <CustomText variant="caption" color="textSecondary" style={styles.rest}>
        {I18n.translate('extra_earned_qx_point', { R1: times })}
      </CustomText>
    </View>
  );
}

/** Hong Kong's card programme: its points and offers, and the switch for a linked card or the way to link one. */
export function CardProgramme({ cart, bank }: { cart: CartWsDTO; bank: BankPromotions }) {
  const { isStaff, isEnrolled, staffBalance } = bank;
  const t = I18n.translate;
  const hasJoined = isEnrolled || isStaff;
  const offers = bank.offered.filter(
    (promotion) => isOfProgramme(promotion) && isWorthOffering(promotion, cart, bank.selected),
  );
  const lines = offers.map((promotion) => (
    <OfferLine key={promotion.uid} promotion={promotion} bank={bank} isDeclined={hasJoined && !bank.usesLinkedCard} />
  ));
  // Offers that arrive after the button are shown below it: above, they would push it away.
  const isLate = useIsLate(bank.isLoading, true);
  const memberTitle = isStaff ? 'bank_promotion_HSBC_label_staffDiscount' : 'bank_promotion_HSBC_label';
  const balance =
    staffBalance === undefined ? undefined : t('bank_promotion_staff_balance', { amount: formatMoney(staffBalance) });
  return (
    <SheetBlock title={t(hasJoined ? memberTitle : 'bank_promotion_label_linkForMore')}>
      <PointsEarned cart={cart} />
      <View>
        {hasJoined && (
          <Switch
            label={t('bank_promotion_switch_label')}
            description={balance}
            isOn={bank.usesLinkedCard}
            onChange={bank.setUsesLinkedCard}
            disabled={bank.busyWith !== undefined}
          />
        )}
        {!isLate && lines}
      </View>
      <Button
        kind="secondary"
        label={t(hasJoined ? 'bank_promotion_link_card' : 'bank_promotion_btn_enroll_now')}
        onPress={bank.linkCard}
      />
      {isLate && <View>{lines}</View>}
    </SheetBlock>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  points: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  mark: { width: 20, height: 20 },
  rest: { flex: 1 },
  crossed: { color: Palette.textMuted },
});
