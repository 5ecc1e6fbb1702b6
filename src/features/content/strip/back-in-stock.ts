import { Dialogs } from '@/alerts/dialogs';
import { askToSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { ProductInterestActions } from '@/store/product-interest/actions';

const BACK_IN_STOCK = 'BACK_IN_STOCK';

type Request = typeof ProductInterestActions.addProductIntrests;

/** Products whose bell waits for its answer: a second press would send the same again. */
const waiting = new Set<string>();

function change(request: Request, product: ProductWsDTO, message: string): void {
  const code = ProductUtils.getProductVariantCode(product);
  if (waiting.has(code)) return;
  waiting.add(code);
  const end = (text: string) => () => {
    waiting.delete(code);
    Dialogs.showLocal(text);
  };
  dispatch(request(code, BACK_IN_STOCK, end(message), end('general_default_error_message')));
}

const add = (product: ProductWsDTO) =>
  change(ProductInterestActions.addProductIntrests, product, 'notify_me_alert_added');

export function pressBell(product: ProductWsDTO): void {
  if (!MemberSession.isLogin()) {
    const pdp_variantCode = ProductUtils.getProductVariantCode(product);
    askToSignIn(() => add(product), { pdp_productCode: product.baseProduct ?? product.code, pdp_variantCode });
    return;
  }
  const { pdp } = currentStore.state() ?? {};
  const code = ProductUtils.getProductVariantCode(product);
  if (!ProductUtils.updateProductPersonalizedStatus(pdp?.personalizedData, code).isNotify) add(product);
  else if (currentStore.region() === 'tvyhk') Dialogs.showLocal('notify_me_alert_added');
  else change(ProductInterestActions.deleteProductIntrests as Request, product, 'notify_me_alert_removed');
}
