import { call } from 'redux-saga/effects';
import { ApiClients } from '@/network/api-clients';
import { ApiEndpoints } from '@/network/api-endpoints';
import { ModifaceApis } from '@/network/endpoints/feature-records';
import type { AppConfigEntry } from '@/records/app-config';
import type { TryOnProduct } from '@/records/try-on';
import { hairColorsToTryOn, makeupToTryOn } from '@/rules/try-on/try-on-products';
import { ModifaceActions } from '@/store/modiface/actions';
import { defineCalls, send } from '../engine/define-calls';
import { callback, dispatch, type Steps, stepIf } from '../engine/steps';

/** Configuration entries that contain images, and the fields of the slice that take them. */
const pictureFields: Partial<Record<string, string>> = {
  MODIFACE_IMAGE_BANNER: 'bannerImage',
  MODIFACE_IMAGE_PRODUCT: 'productImage',
  MODIFACE_IMAGE_SNAP: 'snapImage',
  MODIFACE_IMAGE_COLOR: 'colorImage',
};

function picturesIn(entries: AppConfigEntry[]) {
  const found = entries.flatMap(({ key, value }) => {
    const field = pictureFields[key];
    return field ? [[field, value]] : [];
  });
  return Object.fromEntries(found);
}

/** All products, and the current selection: a new answer sets both. */
const rootAndShown = (products: TryOnProduct[]) => ({ rootProducts: products, products });

/** What can be tried on. */
export const ModifaceSaga = defineCalls(ModifaceActions, {
  getModifaceConfig: {
    mode: 'latest',
    isRead: true,
    // A separate client, which sets its own headers.
    *steps(): Steps {
      return yield call(ApiClients.modifaceKoltApi.get, ModifaceApis.appConfig.api);
    },
    answersAs: ModifaceApis.appConfig,
    success: [
      dispatch(ModifaceActions.getModifaceConfigSuccess, ({ result }) => ({ imagePath: picturesIn(result ?? []) })),
    ],
  },
  getModifaceProduct: {
    mode: 'latest',
    isRead: true,
    *steps(run): Steps {
      const { lookId } = run.request.param ?? {};
      const all = ApiEndpoints.getModifaceProductList;
      const record = lookId ? all : { ...all, api: all.api.replace('?categoryCode={categoryCode}', '') };
      const { data } = yield* send(run, { record, path: { categoryCode: lookId } });
      return { data: makeupToTryOn(data?.hokLookProducts ?? []) };
    },
    success: [
      dispatch(ModifaceActions.getModifaceProductSuccess, ({ body }) => ({ data: rootAndShown(body) })),
      stepIf(
        ({ body }) => body.length > 0,
        callback('onSuccess', ({ body }) => rootAndShown(body)),
      ),
      stepIf(({ body }) => body.length === 0, callback('onFailure')),
    ],
    failure: [
      dispatch(ModifaceActions.getModifaceProductSuccess, () => ({ data: rootAndShown([]) })),
      callback('onFailure'),
    ],
  },
  getModifaceHotlook: {
    mode: 'latest',
    record: ApiEndpoints.getModifaceHotlookList,
    success: [
      dispatch(ModifaceActions.getModifaceHotlookSuccess, ({ body }) => ({ hotLooks: body?.hotlookList ?? [] })),
      callback('onSuccess', ({ body }) => body?.hotlookList ?? []),
    ],
    failure: [dispatch(ModifaceActions.getModifaceHotlookSuccess, () => ({ hotLooks: [] })), callback('onFailure')],
  },
  getHairArProductsList: {
    mode: 'latest',
    record: ApiEndpoints.getHairArProductsList,
    success: [
      dispatch(ModifaceActions.getHairArProductsListSuccess, ({ body }) => {
        const products = hairColorsToTryOn(body?.hairArProducts ?? []);
        return { data: { rootHairProducts: products, hairProducts: products } };
      }),
      callback('onSuccess', ({ body }) => hairColorsToTryOn(body?.hairArProducts ?? [])),
    ],
    failure: [callback('onFailure')],
  },
  getHairArCategoryList: {
    mode: 'latest',
    record: ApiEndpoints.getHairArCategoryList,
    success: [
      dispatch(ModifaceActions.getHairArCategoryListSuccess, ({ result }) => ({ hairColorList: result ?? [] })),
    ],
  },
  getModifaceFilterList: {
    mode: 'latest',
    record: ApiEndpoints.getModifaceFilterList,
    success: [
      // Spelt as its readers spell it.
      dispatch(ModifaceActions.getModifaceFilterListSuccess, ({ result }) => ({
        fileterList: { fileterList: result ?? [] },
      })),
    ],
  },
});
