import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { Interruptions } from '@/navigation/interruptions';
import type { CartWsDTO } from '@/records/cart';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch, storeState } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { Button } from '@/ui/buttons/Button';
import { useCountdown } from '@/ui/countdown/use-countdown';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { endPrescriptionCart } from '../changes/end-prescription-cart';

/** The other bag screen may just be ending it. */
const GRACE_MS = 1000;

const isInBag = ({ eprescriptionCode }: CartWsDTO) =>
  CartSelectors.getExpressCartResponse(storeState()).eprescriptionCode === eprescriptionCode;

/**
 * The remaining time to order what a doctor prescribed. When it is over, the order is cancelled. After a new sign-in and
 * on the member's other devices the deadline is unknown, and nothing ends by itself.
 */
export function PrescriptionCountdown({ cart }: { cart: CartWsDTO }) {
  const deadline = useAppSelector(({ vaz2uz: { timeSpan, prescriptionCode } }) =>
    prescriptionCode === cart.eprescriptionCode ? (timeSpan ?? 0) : 0,
  );
  const seconds = useCountdown(deadline * 1000, { now: Date.now });
  const hasEnded = useRef(false);

  async function end(why: 'expired' | 'cleared'): Promise<void> {
    if (hasEnded.current) return;
    hasEnded.current = true;
    dispatch(Vaz2uzActions.setAppCartCountDown({ timeSpan: 0 }));
    // After a failure the bag still holds the prescription, and the button is pressed again.
    hasEnded.current = await endPrescriptionCart(cart, why);
  }

  const isUp = deadline > 0 && seconds === 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload of the same bag must not put the end off
  useEffect(() => {
    if (!isUp) return;
    let isWanted = true;
    // Who is paying at that moment has ordered in time: the medicine leaves the bag with the order.
    const endUnpaid = () => void (isWanted && isInBag(cart) && end('expired'));
    const timer = setTimeout(() => Interruptions.whenPaid(endUnpaid), GRACE_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isUp]);

  const confirmClear = () =>
    Dialogs.showLocal('vaz2uz_cart_clear_dialog_msg', {
      leftBtnTxt: I18n.translate('vaz2uz_cart_clear_dialog_left_btn'),
      rightBtnTxt: I18n.translate('vaz2uz_cart_clear_dialog_right_btn'),
      onRightBtnPress: () => end('cleared'),
    });

  if (isUp) return null;
  const time = `${Math.trunc(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  const text = deadline > 0 ? `${I18n.translate('vaz2uz_cart_counter')} ${time}` : I18n.translate('vaz2uz_cart_held');
  return (
    <View style={styles.banner}>
      <CustomText role={deadline > 0 ? 'timer' : undefined} variant="bodyStrong" color="warning" style={styles.time}>
        {text}
      </CustomText>
      <Button kind="plain" isSmall label={I18n.translate('vaz2uz_cart_clean_btn')} onPress={confirmClear} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingVertical: Spacing.smaller,
    paddingLeft: Spacing.base,
    paddingRight: Spacing.smaller,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.warningTint,
  },
  time: { flex: 1 },
});
