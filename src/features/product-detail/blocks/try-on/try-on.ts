import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { makeUpRoute } from '@/features/try-on';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { MemberSession } from '@/session/member-session';
import { dispatch } from '@/store/current-store';
import { ModifaceActions } from '@/store/modiface/actions';

const shadeFeatures = { makeUp: 'makeupshadearray', hair: 'hairshadearray' };

/** Whether the market has the try-on, and the kit has a shade of this product. */
export const canTryOn = (product: ProductWsDTO, kind: keyof typeof shadeFeatures): boolean =>
  ModifaceHelper.isEnableModiface() &&
  Boolean(BuConfigFlags.isEnableTryItOnButton()) &&
  (product.classifications ?? []).some(({ features }) =>
    features?.some(({ name }) => name?.toLowerCase() === shadeFeatures[kind]),
  );

export const isFoundation = ({ categories }: ProductWsDTO): boolean =>
  (categories ?? []).some(({ code, name, url }) => /foundation/i.test(`${code} ${name} ${url}`));

function report(eventName: string, { code, name, masterBrand }: ProductWsDTO): void {
  FaEventLog.sendModifaceCustomEventLog(eventName, {
    item_id: code ?? '',
    custom_member_type: MemberSession.getMemberType() ?? '',
    item_brand: masterBrand?.name ?? '',
    item_name: name ?? '',
  });
}

export function tryOnMakeUp(product: ProductWsDTO): void {
  dispatch(ModifaceActions.getModifaceFilterList());
  FaEventLog.sendARProductTryOnEventLog();
  report(FaEventName.MODIFACE_AR_PRODUCT_TRY_ON_PDP, product);
  NavigationService.navigate(makeUpRoute(), {
    productCode: product.code ?? '',
    isFromTryThis: true,
    isComeFromPdp: true,
  });
}

export function tryOnHairColour(product: ProductWsDTO): void {
  report(FaEventName.MODIFACE_AR_HAIR_PDP, product);
  NavigationService.navigate('ModifaceHairArPage', { productCode: product.code });
}
