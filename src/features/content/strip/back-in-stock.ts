import { Dialogs } from '@/alerts/dialogs';
import { askToSignIn } from '@/navigation/sign-in';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { MemberSession } from '@/session/member-session';
import { currentStore, dispatch } from '@/store/current-store';
import { ProductInterestActions } from '@/store/product-interest/actions';
import type { RootState } from '@/store/root-reducer';

const BACK_IN_STOCK = 'BACK_IN_STOCK';

/** Whether the member is to hear when the product is back. */
export const isProductNotified = (state: RootState | undefined, product: ProductWsDTO): boolean =>
  Boolean(
    state?.pdp.personalizedData?.productInterestsProductCodeList?.includes(ProductUtils.getProductVariantCode(product)),
  );

type Request = typeof ProductInterestActions.addProductIntrests;

function change(request: Request, product: ProductWsDTO, message: string): void {
  const code = ProductUtils.getProductVariantCode(product);
  const done = () => Dialogs.showLocal(message);
  const failed = () => Dialogs.showLocal('general_default_error_message');
  dispatch(request(code, BACK_IN_STOCK, done, failed));
}

const add = (product: ProductWsDTO) =>
  change(ProductInterestActions.addProductIntrests, product, 'notify_me_alert_added');

export function pressBell(product: ProductWsDTO): void {
  if (!MemberSession.isLogin()) {
    const pdp_variantCode = ProductUtils.getProductVariantCode(product);
    askToSignIn(() => add(product), { pdp_productCode: product.baseProduct ?? product.code, pdp_variantCode });
  } else if (!isProductNotified(currentStore.state(), product)) add(product);
  else if (currentStore.region() === 'tvyhk') Dialogs.showLocal('notify_me_alert_added');
  else change(ProductInterestActions.deleteProductIntrests as Request, product, 'notify_me_alert_removed');
}
