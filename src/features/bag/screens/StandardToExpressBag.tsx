import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/alerts/toast';
import { asList } from '@/basics/as-list';
import { I18n } from '@/config/language/i18n';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { CartModification, OrderEntryWsDTO } from '@/records/cart';
import { lineProduct } from '@/rules/bag/line-name';
import { ask, change } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore, dispatch } from '@/store/current-store';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { DeliveryProductModule } from '../lines/DeliveryProductModule';
import { canMove, type MoveOffer, moveOfferOf } from '../moves/move-offer';

async function loadOffer(): Promise<MoveOffer> {
  const answer = await ask((done, failed) => CartActions.validateEntriesCanMove({}, done, failed));
  const state = currentStore.state();
  const entries = (state && CartSelectors.getStandardCartResponse(state).entries) ?? [];
  return moveOfferOf(entries, asList((answer as { cartModifications?: CartModification[] })?.cartModifications));
}

const UnsupportedNotice = () => (
  <View style={styles.notice}>
    <CustomText variant="bodyStrong" color="error">
      {I18n.translate('cart_express_move_item_no_support_title_label')}
    </CustomText>
    <CustomText variant="caption">{I18n.translate('cart_express_move_item_no_support_desc_label')}</CustomText>
  </View>
);

/** The shopper chooses which lines of the standard bag go into the express bag. */
export default function StandardToExpressBag({ navigation }: ScreenProps<'StandardToExpressBag'>) {
  const load = useLoad(loadOffer);
  const { candidates = [], movable = [], hasUnsupported } = load.data ?? {};
  // By default every movable line is selected.
  const [choice, setChoice] = useState<OrderEntryWsDTO[]>();
  const selected = choice ?? movable;
  const isAll = selected.length === movable.length;
  const [isMoving, setMoving] = useState(false);
  const isUnderWay = useRef(false);

  const toggle = (entry: OrderEntryWsDTO) => {
    if (!canMove(entry)) return;
    setChoice(selected.includes(entry) ? selected.filter((one) => one !== entry) : [...selected, entry]);
  };

  const move = async () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setMoving(true);
    const payload = {
      entryNumbers: selected.map(({ entryNumber = 0 }) => entryNumber),
      products: selected.map(lineProduct),
    };
    const outcome = await change((done, failed) => CartActions.moveEntries(payload, done, failed));
    if (outcome.kind === 'done') {
      if (navigation.isFocused()) NavigationService.goBack();
      else dispatch(CartActions.setNeedReloadMyBag(true));
      Toast.show(I18n.translate('cart_express_moved_item_title_label'), { isDone: true, duration: 2000 });
      return;
    }
    showFailure(outcome.error);
    // They may have been moved all the same, or removed on another device.
    if (outcome.kind === 'unconfirmed' || outcome.error.isOwn) {
      await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail })).catch(() => undefined);
      setChoice(undefined);
      load.reload();
    }
    isUnderWay.current = false;
    setMoving(false);
  };

  const canChoose = movable.length > 0;
  const bag = I18n.translate('cart_express_move_item_moveToExpressBag_label_2');
  const label = I18n.translate('cart_express_move_item_moveToExpressBag_label_1', { bag });
  return (
    <Screen
      title={I18n.translate('cart_express_move_item_title')}
      right={
        canChoose && (
          <Button
            kind="plain"
            label={I18n.translate('general_reset')}
            disabled={selected.length === 0}
            onPress={() => setChoice([])}
          />
        )
      }
      load={load}
      isEmpty={candidates.length === 0}
      empty={{ text: I18n.translate('cart_express_move_item_empty') }}
      ground="page"
      isPadded
      footer={
        canChoose && (
          <Checkbox
            label={I18n.translate('cart_express_move_item_selectAll_label')}
            isChecked={isAll}
            onChange={() => setChoice(isAll ? [] : movable)}
            style={styles.selectAll}
          />
        )
      }
      button={canChoose && { label, onPress: move, disabled: selected.length === 0, isBusy: isMoving }}
    >
      {hasUnsupported && <UnsupportedNotice />}
      <Card isList title={I18n.translate('mybag_label_tolvaryDelivery')}>
        {candidates.map((entry) => (
          <DeliveryProductModule
            key={entry.entryNumber}
            item={entry}
            isEditMode
            isMoveCartEntry
            isDisableEditQuantity
            isDisableSwipe
            isSelected={selected.includes(entry)}
            onClickEvent={toggle}
          />
        ))}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  notice: {
    padding: Spacing.base,
    gap: Spacing.smallest,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.errorTint,
  },
  selectAll: { marginVertical: -Spacing.smaller },
});
