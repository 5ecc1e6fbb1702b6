/*
 * Switches the back-in-stock notice of a product when its bell is pressed. pressBell chooses
 * between signing in, adding, removing and merely confirming; change sends the request and shows
 * how it ended.
 */
import { Dialogs } from '@/alerts/dialogs';
import { marketFacts } from '@/config/market-facts';
import { changeInterest } from '@/flows/member-lists';
import { askToSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';

async function change(product: ProductWsDTO, isWanted: boolean): Promise<void> {
  const answer = changeInterest(ProductUtils.getProductVariantCode(product), isWanted);
  if (!answer) return;
  const message = isWanted ? 'notify_me_alert_added' : 'notify_me_alert_removed';
  // Both outcomes become a message key, so a failed request is shown rather than thrown. That
  // matters because pressBell doesn't wait for this promise.
  Dialogs.showLocal(
    await answer.then(
      () => message,
      () => 'general_default_error_message',
    ),
  );
}

export function pressBell(product: ProductWsDTO): void {
  if (!MemberSession.isLogin()) {
    const pdp_variantCode = ProductUtils.getProductVariantCode(product);
    // After signing in the notice is added, never toggled.
    askToSignIn(() => change(product, true), { pdp_productCode: product.baseProduct ?? product.code, pdp_variantCode });
    return;
  }
  const { pdp } = currentStore.state() ?? {};
  const code = ProductUtils.getProductVariantCode(product);
  // Where the market keeps notices, pressing an active bell sends nothing and repeats the
  // confirmation.
  if (!ProductUtils.updateProductPersonalizedStatus(pdp?.personalizedData, code).isNotify) change(product, true);
  else if (marketFacts().keepsStockNotices) Dialogs.showLocal('notify_me_alert_added');
  else change(product, false);
}
