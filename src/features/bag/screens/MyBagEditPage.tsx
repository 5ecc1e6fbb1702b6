import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import type { OrderEntryWsDTO } from '@/records/cart';
import { checkIsErrorEntry, getUnavailableProduct } from '@/rules/bag/error-entries';
import { lineAllows, lineKind } from '@/rules/kinds';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Screen } from '@/ui/layout/Screen';
import { Spacing } from '@/ui/tokens/design-tokens';
import { removeLines, saveLines } from '../changes/bag-changes';
import { wishFor } from '../changes/line-actions';
import { isFreeLine } from '../lines/line-rules';
import { useSelection } from '../lines/use-selection';
import { sectionsOf } from '../scene/sections';
import { DeliveryProductsListModule } from '../sections/DeliveryProductsListModule';

/**
 * Saves, wishes for or deletes several lines at once. Those that cannot be ordered are handled in the bag; those that
 * only do not go together are chosen from here too.
 */
export default function MyBagEditPage({ navigation }: ScreenProps<'MyBagEditPage'>) {
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const validation = useAppSelector((state) => state.cart.cartVaildateResponse);
  const sections = useMemo(() => {
    const errorEntries = getUnavailableProduct(cart.entries, validation);
    return sectionsOf({ ...cart, entries: cart.entries?.filter((entry) => !checkIsErrorEntry(entry, errorEntries)) });
  }, [cart, validation]);
  const selectable = sections.flatMap(({ entries }) => entries).filter((entry) => !isFreeLine(entry));
  const selection = useSelection(selectable);
  const canBeKept = (entry: OrderEntryWsDTO) => lineAllows(entry, 'saveForLater');
  const kept = selection.chosen.filter(canBeKept);
  const hasSubscription = selectable.some((entry) => lineKind(entry) === 'subscription');
  const isBusy = useRef(false);

  // The bag loads itself again when it comes back to the front.
  const target = { cartCode: cart.code, reload: async () => undefined };

  /** Runs one change at a time, and returns to the bag when the change requests it. */
  async function finishWith(change: () => Promise<boolean>): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    if ((await change()) && navigation.isFocused()) navigation.goBack();
    else isBusy.current = false;
  }

  const save = () => finishWith(() => saveLines(target, kept));

  const remove = () =>
    finishWith(async () => {
      if ((await removeLines(target, selection.chosen)) && selection.isAll) InsiderTracker.clearCart();
      // Also after a refusal: the other lines were moved.
      return true;
    });

  function confirmRemoval(): void {
    Dialogs.showLocal('myBag_edit_alertMessage_confirmToRemove', {
      leftBtnTxt: I18n.translate('general_cancel'),
      rightBtnTxt: I18n.translate('common_confirm'),
      onRightBtnPress: remove,
    });
  }

  const keep = (key: string, onPress: () => void) => (
    <Button
      kind="secondary"
      isSmall
      label={I18n.translate(key)}
      disabled={kept.length === 0}
      onPress={onPress}
      style={styles.keep}
    />
  );
  return (
    <Screen
      title={I18n.translate('mybag_edit_my_bag')}
      right={
        <Button
          kind="plain"
          label={I18n.translate('my_bag_edit_reset')}
          disabled={selection.chosen.length === 0}
          onPress={() => selection.setAll(false)}
        />
      }
      ground="page"
      isPadded
      isEmpty={sections.length === 0}
      footer={
        <>
          <Checkbox
            label={I18n.translate('my_bag_edit_select_all')}
            isChecked={selection.isAll}
            onChange={selection.setAll}
          />
          {!hasSubscription && selectable.some(canBeKept) && (
            <View style={styles.keeping}>
              {keep('mybag_save_for_later', save)}
              {keep('mybag_move_to_wishlist', () => wishFor(kept))}
            </View>
          )}
        </>
      }
      button={{
        label: I18n.translate('mybag_delelte'),
        disabled: selection.chosen.length === 0,
        onPress: confirmRemoval,
      }}
    >
      {sections.map((section) => (
        <DeliveryProductsListModule key={section.key} section={section} cart={cart} selection={selection} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  keeping: { flexDirection: 'row', gap: Spacing.smaller },
  keep: { flex: 1, paddingHorizontal: Spacing.smaller },
});
