import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { isEnrolledCard } from '@/rules/bag/bank-promotions';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { nameOfMode } from '../row-texts';
import { isChosen } from '../selection';
import type { ModeProps } from '../types';
import { cardLook } from './card-look';
import { ExpandingRow } from './ExpandingRow';
import { modeLook } from './mode-look';
import { ChoiceRow, RowDetails } from './PaymentRow';
import { SaveCardRow } from './SaveCardRow';
import { StaffDiscountRows } from './StaffDiscountRows';

const AMOUNT = '\u0000';

function PayWithLabel({ mode, sheet }: ModeProps) {
  const sentence = I18n.translate('checkout_paymentMethods_label_payWith', { R1: AMOUNT, R2: nameOfMode(mode) });
  const [before, after] = sentence.split(AMOUNT);
  return (
    <CustomText testID={TestIds.otherCardOption} variant="caption" color="textSecondary">
      {before}
      <CustomText variant="captionStrong" color="price">
        {sheet.cart.amountToPay?.formattedValue}
      </CustomText>
      {after}
    </CustomText>
  );
}

/** The member's saved cards of a mode, and a button for a new one: all visible, or collapsed below the mode. */
export function CardRows({ mode, sheet }: ModeProps) {
  const isFolded = !BuConfigFlags.showSavedCard();
  const cards = sheet.cards.filter((card) => card.paymentMode?.code === mode.code);
  const staffRows = sheet.isStaff && (
    <StaffDiscountRows mode={mode} sheet={sheet} cards={cards.filter(isEnrolledCard)} />
  );
  const savedRows = cards
    .filter((card) => !sheet.isStaff || !isEnrolledCard(card))
    .map((card) => (
      <ChoiceRow
        key={card.id}
        {...cardLook(card, card.defaultPayment)}
        isIndented={isFolded}
        press={{ mode, card }}
        sheet={sheet}
      />
    ));

  if (isFolded) {
    return (
      <>
        {staffRows}
        <ExpandingRow mode={mode} sheet={sheet}>
          {savedRows}
          <ChoiceRow
            testID={TestIds.otherCardOption}
            icon={modeLook(mode, sheet.images).icon}
            label={I18n.translate('checkout_paymentMethods_label_otherCreditCard')}
            isIndented
            press={{ mode }}
            sheet={sheet}
          />
        </ExpandingRow>
      </>
    );
  }
  // The amount of a top-up is sent with the order, so its cart costs nothing.
  const hasAmount = Boolean(sheet.cart.amountToPay?.value);
  return (
    <>
      {staffRows}
      {savedRows}
      <ChoiceRow {...modeLook(mode, sheet.images)} press={{ mode }} sheet={sheet} />
      {hasAmount && isChosen(sheet.selection, { mode }) && (
        <RowDetails>
          <PayWithLabel mode={mode} sheet={sheet} />
        </RowDetails>
      )}
      <SaveCardRow press={{ mode }} sheet={sheet} />
    </>
  );
}
