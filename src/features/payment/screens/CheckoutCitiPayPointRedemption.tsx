import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { CardPointLimits } from '@/records/bank-offers';
import { ask } from '@/store/ask';
import { CitiPayWithPointActions as Actions } from '@/store/citi-pay-with-point/actions';
import { Button } from '@/ui/buttons/Button';
import { Input, type InputHandle } from '@/ui/inputs/Input';
import { type PageLoad, useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { type AmountEntry, afterTyping, boundsOf, redeemable } from '../card-points/amounts';
import { CardPointsScreen, notNow } from '../card-points/CardPointsScreen';
import { CitiPayFlowHelper as Flow } from '../card-points/citi-pay-flow-helper';
import { RedemptionSeekBar } from '../card-points/RedemptionSeekBar';
import { useEndOfTyping } from '../card-points/use-end-of-typing';

/** The shopper chooses how much of a paid order is repaid with the card's points. */
export default function CheckoutCitiPayPointRedemption({
  route,
  navigation,
}: ScreenProps<'CheckoutCitiPayPointRedemption'>) {
  const orderCode = route.params.orderDetailsData.code;
  const [entry, setEntry] = useState<AmountEntry>();
  const [isScrollEnabled, setScrollEnabled] = useState(true);
  const field = useRef<InputHandle>(null);
  const { setTyping, noteTouch, hasEndedTyping } = useEndOfTyping();
  const run = useOneRequest();

  const load: PageLoad<CardPointLimits> = useLoad(async () => {
    // Not once the answer is there: the shopper may have chosen another amount by then.
    setEntry(undefined);
    try {
      return await ask((done, failed) => Actions.cityPayWithPointRedemptionInfo({ orderCode }, done, failed));
    } catch (failure) {
      // Not when the shopper returns to this page: Back on the failure page would lead to that page again.
      if (load.status === 'loading' && navigation.isFocused()) Flow.redirectToFailPageOrShowAlert(failure);
      throw failure;
    }
  }, orderCode);
  useEffect(() => navigation.addListener('focus', () => load.status === 'ready' && load.refresh()), [navigation, load]);

  const bounds = boundsOf(load.data);
  const shown = entry ?? { amount: bounds?.min ?? 0 };
  const transactionAmount = bounds ? redeemable(shown.amount, bounds) : 0;
  const isAccepted = transactionAmount === Number(shown.text ?? shown.amount);
  const correct = () => setEntry({ amount: transactionAmount });

  function redeem(): void {
    // Points cannot be given back: the shopper first sees the final amount, which may be corrected.
    if (hasEndedTyping() || !isAccepted) {
      field.current?.blur();
      correct();
      return;
    }
    run(async () => {
      const result = await ask((done, failed) =>
        Actions.cityPayWithPointRedeem({ orderCode, transactionAmount }, done, failed),
      );
      // Back must not lead to a page that offers the points again.
      NavigationService.popToTop();
      NavigationService.push('CitiPaySuccessful', { result, info: load.data });
    }, Flow.redirectToFailPageOrShowAlert);
  }

  return (
    <View onStartShouldSetResponderCapture={noteTouch} style={styles.page}>
      <CardPointsScreen
        load={load}
        isEmpty={!bounds}
        empty={{ text: I18n.translate('check_out_citi_nothing_to_redeem') }}
        scrollProps={{ scrollEnabled: isScrollEnabled }}
        button={{
          label: I18n.translate('check_out_citi_redeem'),
          disabled: transactionAmount === 0,
          onPress: redeem,
          secondary: notNow(),
        }}
      >
        <CustomText role="heading" variant="title">
          {I18n.translate('check_out_citi_choose_title')}
        </CustomText>
        <CustomText variant="body" color="textSecondary">
          {I18n.translate('check_out_citi_choose_text')}
        </CustomText>
        <Input
          ref={field}
          label={I18n.translate('check_out_citi_amount')}
          inputMode="decimal"
          maxLength={12}
          selectTextOnFocus
          leftAccessory={<CustomText variant="bodyLarge">{`${load.data?.currencyCode ?? ''}$ `}</CustomText>}
          value={shown.text ?? String(shown.amount)}
          onChange={(typed) => setEntry(afterTyping(shown, typed))}
          onFocus={() => setTyping(true)}
          onEndEditing={() => {
            setTyping(false);
            correct();
          }}
        />
        {bounds && (
          <RedemptionSeekBar
            bounds={bounds}
            value={transactionAmount}
            onSpotPress={(amount) => setEntry({ amount })}
            setScrollEnabled={setScrollEnabled}
          />
        )}
        <Button kind="plain" label={I18n.translate('check_out_citi_terms')} onPress={Flow.navigateRedemptionTNC} />
      </CardPointsScreen>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
