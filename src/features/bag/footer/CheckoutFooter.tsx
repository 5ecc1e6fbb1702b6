import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { MarketHelper } from '@/config/market-helper';
import { getAmountToPay } from '@/rules/bag/totals';
import { Button } from '@/ui/buttons/Button';
import { useBusy } from '@/ui/buttons/use-busy';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { HintIcon } from '../summary/SummaryRow';
import { type BankPromotionOffer, BankPromotionRow } from './BankPromotionRow';
import { FOOTER_TYPE_MY_BAG, type FooterPress, pressFooter } from './footer-press';
import { type LoyaltyCardOffer, LoyaltyCardRows } from './LoyaltyCardRows';
import { useButtonColours } from './use-button-colours';

interface Props extends FooterPress, LoyaltyCardOffer, BankPromotionOffer {
  /** The amount and what it is for are still loading: the button shows that, and takes no press. */
  isLoading?: boolean;
}

function buttonText(isInBag: boolean): string {
  if (MarketHelper.isShowHKExpressLayout()) return I18n.translate('express_layout_checkout_button');
  return I18n.translate(isInBag ? 'mybag_button_next' : 'checkout_main_button_checkout');
}

/** The foot of the bag and of the checkout: offers, the amount to pay and the main button. A `Screen`'s `footer`. */
export function CheckoutFooter(props: Props) {
  const { data, disableButton } = props;
  const isInBag = props.footerType === FOOTER_TYPE_MY_BAG;
  const colours = useButtonColours(isInBag ? 'mybag_next' : 'checkout');
  const { ground, ink } = disableButton ? { ground: Palette.fill, ink: Palette.textMuted } : colours;
  const [press, isBusy] = useBusy(() => pressFooter(props));

  const total = I18n.translate('mybag_summary_label_total');
  const taxHint = MessageCatalogue.getMessage('CHECKOUT_TAX_HINT');
  return (
    <>
      <LoyaltyCardRows {...props} />
      <BankPromotionRow {...props} cart={data} />
      {isInBag && disableButton && (
        <CustomText role="alert" variant="caption" color="error">
          {I18n.translate('mybag_footer_label_resolveFirst')}
        </CustomText>
      )}
      <View style={styles.row}>
        <View>
          <View style={styles.label}>
            <CustomText variant="caption" color="textSecondary">
              {total}
            </CustomText>
            {!!taxHint && <HintIcon of={total} hint={taxHint} />}
          </View>
          <CustomText testID="footer-total" variant="title" aria-live="polite">
            {getAmountToPay(data)}
          </CustomText>
        </View>
        <Button
          isLarge
          label={buttonText(isInBag)}
          testId={TestIds.viewBottomBtn}
          isBusy={isBusy || props.isLoading}
          onPress={press}
          style={[styles.button, { backgroundColor: ground }]}
          labelStyle={{ color: ink }}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.base },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  button: { flexShrink: 1, flexBasis: '52%' },
});
