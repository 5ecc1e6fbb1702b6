/*
 * Turns presses on a bag line into navigation, wish-list changes and bag changes. `lineActionsFor`
 * binds one target into a set of callbacks, and wraps the single pressed entry in an array where
 * the function behind it works on several. Quantity changes, removals and saves go to
 * `bag-changes` with that target, while opening a product and wishing work without one.
 */
import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderEntryWsDTO } from '@/records/cart';
import { ProductUtils } from '@/rules/product/product-utils';
import { dispatch } from '@/store/current-store';
import { WishlistActions } from '@/store/wishlist/actions';
import type { LineActions } from '../lines/line-props';
import { changeQuantity, removeLines, saveLines, type Target } from './bag-changes';
import { reportWished } from './line-events';

export function openProduct({ product }: OrderEntryWsDTO): void {
  NavigationService.push('ProductDetailPage', {
    productCode: product?.baseProduct ?? product?.code,
    variantCode: product?.defaultVariantCode ?? product?.code,
  });
}

/** The lines stay where they are. The wish-list service reports a failure. `units` is the quantity for analytics. */
export function wishFor(entries: OrderEntryWsDTO[], units?: number): void {
  if (entries.length === 0) return;
  const codes = entries.map(({ product }) => ProductUtils.getProductVariantCode(product));
  dispatch(
    WishlistActions.addProductToDefaultWishlist(codes, () => {
      // Events and toast wait for this callback. Without `units` an entry reports its own
      // quantity, or 0 if it has none; the line's wish button passes 1, so a line of 3 is reported
      // as 1.
      for (const entry of entries) reportWished(entry, units ?? entry.quantity ?? 0);
      Toast.show(I18n.translate('mybag_save_for_later_added_to_wishlist'), { isDone: true });
    }),
  );
}

export async function saveForLater(target: Target, entries: OrderEntryWsDTO[]): Promise<void> {
  // The toast appears only when `saveLines` resolves to a truthy value.
  if (await saveLines(target, entries)) Toast.show(I18n.translate('mybag_line_saved'), { isDone: true });
}

/** The actions of the lines in one bag. */
export const lineActionsFor = (target: Target): LineActions => ({
  onPressProduct: openProduct,
  onChangeQtyAction: (entry, quantity) => changeQuantity(target, entry, quantity),
  onPressDelete: (entry) => removeLines(target, [entry]),
  onPressSaveForLater: (entry) => saveForLater(target, [entry]),
  onPressAddToWishList: (entry) => wishFor([entry], 1),
});
