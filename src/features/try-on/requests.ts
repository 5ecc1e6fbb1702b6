import type { HotLookRecord, TryOnProduct } from '@/records/try-on';
import { ask } from '@/store/ask';
import { ModifaceActions } from '@/store/modiface/actions';

// Pages keep what they load: the slice only contains the latest list, which may be that of one hot look.

/** All make-up, or that of one hot look. */
export async function loadMakeUp(lookId?: string): Promise<TryOnProduct[]> {
  const { rootProducts } = await ask((done, failed) => ModifaceActions.getModifaceProduct({ lookId }, done, failed));
  return rootProducts;
}

export const loadHotLooks = (): Promise<HotLookRecord[]> => ask(ModifaceActions.getModifaceHotlook);
export const loadHairColours = (): Promise<TryOnProduct[]> => ask(ModifaceActions.getHairArProductsList);

/** The catalogue's codes begin with "BP_", those of the try-on do not. */
export const findByCode = (products: TryOnProduct[], code?: string): TryOnProduct | undefined =>
  code ? products.find(({ productCode }) => productCode === code.replace('BP_', '')) : undefined;
