import { asList } from '@/basics/as-list';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';

export interface ColorOfYearProductCodes {
  id: string;
  hexcode: string;
  colorGroup: string;
  products: { target_prod_code?: string }[];
  recommendationId: string;
}

const isText = (value: unknown) => typeof value === 'string';

/** The products that the recommendation service names for a colour, or null. */
export async function getColorOfTheYearProducts(colour: string): Promise<ColorOfYearProductCodes | null> {
  const reply = await ask((onSuccess, onFailure) =>
    SkinAnalysisActions.getColorOfTheYear({ colour }, onSuccess, onFailure),
  ).catch(() => undefined);
  const { _id: id, hexcode, color_group: colorGroup, recommendation_id: recommendationId, products } = reply ?? {};
  if (!isText(id) || !isText(hexcode) || !isText(colorGroup) || !isText(recommendationId)) return null;
  return { id, hexcode, colorGroup, recommendationId, products: asList(products) };
}
