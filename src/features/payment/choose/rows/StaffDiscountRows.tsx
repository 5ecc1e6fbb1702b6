import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import type { SavedPaymentCard } from '@/records/payment';
import { MemberSession } from '@/session/member-session';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { Divider } from '@/ui/layout/Divider';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { isChosen, passesBinTest } from '../selection';
import type { ModeProps } from '../types';
import { cardLook } from './card-look';
import { modeLook } from './mode-look';
import { ChoiceRow, RowDetails, RowMark } from './PaymentRow';
import { SaveCardRow } from './SaveCardRow';

function benefitsOf(cart: CartWsDTO): string[] {
  const { VIP_X_POINT, NON_VIP_X_POINT } = BuConfigFlags._getBuConfigList().BANK_PROMOTION ?? {};
  const isVip = MemberSession.getMemberType() === MemberSession.MemberType.pointroveVIP;
  const times = AppConfigHelper.validPointrovePointPromoIsVIP(cart, isVip) ? VIP_X_POINT : NON_VIP_X_POINT;
  const points = times ? [I18n.translate('bank_promotion_pointrovePoint', { R1: times })] : [];
  return [I18n.translate('bank_promotion_staffDiscount'), ...points];
}

/** The partner bank's card for the staff discount: the linked one, else a new one by its first digits. */
export function StaffDiscountRows({ mode, sheet, cards }: ModeProps & { cards: SavedPaymentCard[] }) {
  const [[four, two], setBin] = useState(['', '']);
  const fourField = useRef<InputHandle>(null);
  const twoField = useRef<InputHandle>(null);
  const newCard = { mode, enrolled: true };
  const isNewCard = isChosen(sheet.selection, newCard);
  const asksForBin = isNewCard && AppConfigHelper.validAppliedStaffDiscountPromo(sheet.cart) !== undefined;
  const isRefused = asksForBin && (four + two).length === 6 && !passesBinTest(four + two, mode);
  const isEarned = sheet.selection.enrolledCard !== false && !isRefused;

  function type(first: string, second: string, isFieldFull: boolean): void {
    setBin([first, second]);
    if (!isFieldFull) return;
    if (first.length < 4) fourField.current?.focus();
    else if (second.length < 2) twoField.current?.focus();
    else if (passesBinTest(first + second, mode)) for (const field of [fourField, twoField]) field.current?.blur();
  }

  return (
    <>
      {cards.map((card) => (
        <ChoiceRow key={card.id} {...cardLook(card, false)} press={{ mode, card, enrolled: true }} sheet={sheet} />
      ))}
      {(cards.length === 0 || isNewCard) && (
        <ChoiceRow
          label={I18n.translate('bank_promotion_HSBCVisaPlatinumCard')}
          icon={modeLook(mode, sheet.images).icon}
          press={newCard}
          sheet={sheet}
        />
      )}
      <RowDetails>
        {asksForBin && (
          <View style={styles.line}>
            <Input
              ref={fourField}
              label={I18n.translate('checkout_paymentMethods_label_binFirstFour')}
              {...digits}
              maxLength={4}
              isInvalid={isRefused}
              value={four}
              onChange={(text) => type(text, two, text.length === 4)}
            />
            <Input
              ref={twoField}
              label={I18n.translate('checkout_paymentMethods_label_binNextTwo')}
              {...digits}
              maxLength={2}
              isInvalid={isRefused}
              value={two}
              onChange={(text) => type(four, text, text.length === 2)}
            />
          </View>
        )}
        {benefitsOf(sheet.cart).map((text) => (
          <View key={text} testID={isEarned ? 'benefit-earned' : 'benefit-lost'} style={styles.line}>
            <RowMark source={isEarned ? Images.tick_purple() : Images.bank_promo_discount_cross()} />
            <CustomText variant="caption" color={isEarned ? 'text' : 'textMuted'} style={styles.rest}>
              {text}
            </CustomText>
          </View>
        ))}
      </RowDetails>
      <SaveCardRow press={newCard} sheet={sheet} />
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  rest: { flex: 1 },
});

const digits = { digitOnly: true, inputMode: 'numeric', style: styles.rest } as const;
