import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfigHelper } from '@/config/app-config-helper';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CheckoutPage, RowProps } from '@/features/checkout';
import type { DeliveryEstimate } from '@/records/cart';
import { isExpressDeliveryMethod } from '@/rules/bag/delivery-class';
import { EXPRESS, type OptionIndex, STANDARD } from '@/rules/bag/delivery-option';
import { formattedEstimatedDeliveryTime } from '@/rules/bag/delivery-times';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { useAppSelector } from '@/store/use-app-selector';
import { RadioButton } from '@/ui/inputs/RadioButton';
import { Card } from '@/ui/layout/Card';
import { useLateReturns, useOnLateReturn } from '@/ui/layout/use-on-foreground';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { destinationOf, isPickup, optionName } from './option-rules';
import { useOptionChoice } from './use-option-choice';

/**
 * The backend estimates the cart's own option, so the standard time is requested while that is standard. It stays while
 * express is chosen, until the order goes elsewhere. The page holds it: the order is checked against it.
 */
function useStandardEstimate({ cart, isExpressMode, estimate, actions }: CheckoutPage): string {
  const { region, language } = useAppSelector((state) => state.store);
  const destination = destinationOf(cart);
  const isAsked = BuConfigFlags.isEnableDisplayEstimatedDelivery() && !isExpressDeliveryMethod(cart.deliveryMode);
  const returns = useLateReturns();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the dates are for
  useEffect(() => () => actions.mark({ estimate: undefined }), [actions, destination]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after some minutes in another app they may have passed
  useEffect(() => {
    if (!isAsked) return undefined;
    let isStale = false;
    const show = (dates?: DeliveryEstimate) => isStale || actions.mark({ estimate: dates });
    dispatch(CartActions.getEstimatedDeliveryTime({}, show, () => show()));
    return () => {
      isStale = true;
    };
  }, [actions, isAsked, destination, returns]);
  useOnLateReturn(() => isAsked || actions.mark({ estimate: undefined }));
  const { startDate, endDate } = estimate ?? {};
  return formattedEstimatedDeliveryTime(startDate, endDate, cart, region, language, isExpressMode).trim();
}

/** The checkout's card for standard or express, for the cart's kind of delivery. */
export function CheckoutDeliveryOptions({ page }: RowProps) {
  const { cart } = page;
  const { selected, canChooseStandard, canChooseExpress, isReached, priceOf, press } = useOptionChoice(page);
  const estimate = useStandardEstimate(page);
  const isNew = isPickup(cart) ? AppConfigHelper.isNewTagDisplay_CCE() : AppConfigHelper.isNewTagDisplay_FD();

  const renderOption = (option: OptionIndex, isEnabled: boolean, hint: string) => {
    const notes = [hint, option === selected && cart.zoneDeliveryModeSelectedDescription].filter(Boolean).join('\n');
    return (
      <RadioButton
        role="radio"
        isSelected={option === selected}
        disabled={!isEnabled}
        onPress={() => press(option)}
        style={[styles.option, !isEnabled && styles.dimmed]}
        otherView={
          <>
            <View style={styles.texts}>
              <View style={styles.head}>
                <CustomText variant="bodyStrong">{optionName(option, cart)}</CustomText>
                {option === EXPRESS && isNew && (
                  <Tag tone="highlight" text={I18n.translate('check_out_delivery_option_new')} />
                )}
              </View>
              {notes !== '' && (
                <CustomText variant="caption" color="textMuted">
                  {notes}
                </CustomText>
              )}
            </View>
            <CustomText variant="bodyStrong">{priceOf(option)}</CustomText>
          </>
        }
      />
    );
  };

  const title = I18n.translate('checkout_option_title');
  const outOfReach = isPickup(cart) ? 'checkout_option_expressNotAtStore' : 'checkout_option_expressOutOfReach';
  const obstacle = isReached ? 'checkout_option_expressUnavailable' : outOfReach;
  const expressHint = canChooseExpress ? '' : I18n.translate(obstacle);
  return (
    <Card testID="checkout-delivery-options" title={title}>
      <View role="radiogroup" aria-label={title} style={styles.options}>
        {renderOption(STANDARD, canChooseStandard, estimate)}
        {renderOption(EXPRESS, canChooseExpress, expressHint)}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  options: { gap: Spacing.smaller },
  option: { minHeight: Spacing.touch, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  dimmed: { opacity: 0.45 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.smaller },
});
