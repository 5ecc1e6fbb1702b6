/*
 * Turns one cart-shaped record into the rows of a price summary. The record is picked first, from
 * the parent or the store, and the promotions, staff discount, delivery, reminder and tax are then
 * derived from that same object, so the rows cannot mix two carts. Helpers return finished text or
 * lists of detail lines, and this component decides which rows appear and puts the minus before
 * the two grouped deductions. Nothing is stored here; a new cart simply leads to a new
 * calculation.
 */
import { I18n } from '@/config/language/i18n';
import { useStaffPromotionId } from '@/flows/staff-discount';
import type { CartWsDTO } from '@/records/cart';
import { getRecivedPointRedemptionCouponVoucherTotalPrice, getRecivedPromotionPrice } from '@/rules/bag/deductions';
import { getDeliveryFreePrice } from '@/rules/bag/delivery-fees';
import { getAmountToPay, getRoundingPrice, getSubtotalPrice, getTaxPrice, getTaxType } from '@/rules/bag/totals';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { CustomText } from '@/ui/text/CustomText';
import { deliveryReminder } from './delivery-reminder';
import { HintIcon, SummaryGroup, SummaryRow } from './SummaryRow';
import {
  deliveryLines,
  priceOfItems,
  promotionLines,
  redemptionLines,
  staffDiscount,
  subscriptionNote,
} from './summary-lines';

/**
 * With isOrder set, cart is ignored, and isExpressToStandard counts only when the parent has
 * passed no cart.
 */
interface Props {
  /** The cart to sum up, if the parent has its own. By default the store's current cart. */
  cart?: CartWsDTO;
  /** Sums up `orderResponse` instead of a cart. */
  isOrder?: boolean;
  /**
   * Read only together with isOrder; if it is absent then, the summary is that of an empty cart.
   */
  orderResponse?: CartWsDTO;
  /** Sums up the standard cart, whichever bag is the current one. */
  isExpressToStandard?: boolean;
  /** Uses the checkout's wording for the free-delivery reminder. */
  ifFromCheckout?: boolean;
  /** Leaves the bag's reminder out. */
  ifFromOrder?: boolean;
}

/** The price summary of a cart or an order: discounts, delivery and the amount to pay. */
export function CartInformationModule(props: Props) {
  const { isOrder = false, isExpressToStandard } = props;
  const ofHost = isOrder ? (props.orderResponse ?? noOrder) : props.cart;
  // Only the selector is chosen here. It runs in the hook below, so the component follows the
  // store's changes to that cart.
  const stored = isExpressToStandard ? CartSelectors.getStandardCartResponse : CartSelectors.getCartResponse;
  // A record from the parent wins, and the store's cart is then not read at all.
  const cart = useAppSelector((state) => ofHost ?? stored(state));
  // This switch governs only the offer of a staff discount. A promotion that the cart already
  // carries is listed even when it is off.
  const isStaffSwitchOn = useAppSelector((state) => state.bankDay.enableHSBCVOPToggle);

  useStaffPromotionId(cart);
  const promotions = getRecivedPromotionPrice(cart, isOrder);
  const staff = staffDiscount(cart, isStaffSwitchOn);
  // A chosen mode counts even if it costs nothing, while a cost of 0 without a mode does not. When
  // this is false, a bag shows the fee as not chosen yet and an order drops the row.
  const hasDelivery = Boolean(cart.deliveryMode || cart.deliveryCost?.value);
  const reminder = hasDelivery ? deliveryReminder(cart, props) : undefined;
  const note = subscriptionNote(cart);
  // The value only decides whether the tax note appears, together with the market's tax type. The
  // amount printed in the note comes from cart.totalTax.
  const tax = getTaxPrice(cart);
  const t = I18n.translate;
  return (
    <Card title={t('mybag_summary_title')} testID="bag-summary">
      {/* An order of money on a card has none. */}
      {(!isOrder || Boolean(cart.entries?.length)) && (
        <SummaryRow label={t('mybag_summary_label_items')} amount={priceOfItems(cart)} />
      )}
      {!!promotions && (
        <SummaryGroup
          isDeduction
          label={t('mybag_label_recivedPromotion')}
          amount={`-${promotions}`}
          lines={promotionLines(cart)}
        />
      )}
      {staff && (
        <SummaryRow isDeduction label={staff.label} amount={staff.amount}>
          {!!staff.hint && <HintIcon of={staff.label} hint={staff.hint} />}
        </SummaryRow>
      )}
      <SummaryGroup
        label={t('mybag_label_useOrvpassPointsRedemptionECouponEVoucher')}
        amount={`-${getRecivedPointRedemptionCouponVoucherTotalPrice(cart, isOrder)}`}
        lines={redemptionLines(cart, isOrder)}
      />
      <Divider />
      <SummaryRow label={t('mybag_summary_label_subtotal')} amount={getSubtotalPrice(cart)} />
      {(hasDelivery || !isOrder) && (
        <SummaryGroup
          label={t('mybag_summary_label_deliveryFee')}
          amount={hasDelivery ? getDeliveryFreePrice(cart) : t('mybag_summary_label_notChosen')}
          lines={deliveryLines(cart)}
        />
      )}
      {reminder && (
        <CustomText variant="caption" color="accent">
          {reminder.before}
          {reminder.amount !== undefined && (
            <CustomText variant="captionStrong" color="accent">{` ${reminder.amount} `}</CustomText>
          )}
          {reminder.after}
        </CustomText>
      )}
      {!!note && (
        <CustomText variant="caption" color="textSecondary">
          {note}
        </CustomText>
      )}
      {!!cart.amountToPayRemainder?.value && (
        <SummaryRow label={t('mybag_summary_label_rounding')} amount={getRoundingPrice(cart)} />
      )}
      <Divider />
      <SummaryRow
        variant="heading"
        testID="summary-total"
        label={t('mybag_summary_label_total')}
        amount={getAmountToPay(cart)}
      />
      {!!tax && !!getTaxType() && (
        <CustomText variant="caption" color="textSecondary">
          {t('mybag_summary_label_tax', { tax: getTaxType(), amount: cart.totalTax?.formattedValue ?? '' })}
        </CustomText>
      )}
    </Card>
  );
}

/**
 * Stands in for a missing order response. Leaving it undefined would let the selector fall through
 * to the store's cart and show the bag's prices as those of the order. Being a single object, it
 * also stays identical from one render to the next.
 */
const noOrder: CartWsDTO = {};
