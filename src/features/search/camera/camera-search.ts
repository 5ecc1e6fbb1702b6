import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { FaTracker } from '@/analytics/fa-tracker';
import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ProductWsDTO } from '@/records/product';
import type { PictureMatch } from '@/records/search';
import { ask } from '@/store/ask';
import { SearchActions } from '@/store/search/actions';
import { productSearch } from '@/store/search/product-search';
import { asWords } from '../search-text';

/** The camera page, as a search that it started sees it. */
export interface Opener {
  /** False once the shopper has left it: nothing is then opened or shown. */
  isOpen(): boolean;
  onAlgoSearch?: (keyword: string) => void;
}

const PHOTO_FAILED = 'search_camera_label_image_search_fail';

const reportNoResult = () => FaTracker.sendFaSeen(FAScreenNameNPageTypes.search_camera_noresult);

/** Undefined when the search failed. */
async function findProducts(text: string): Promise<{ products?: ProductWsDTO[] } | undefined> {
  const words = asWords(text);
  // An empty query would find every product.
  if (!words) return { products: [] };
  return ask((onSuccess, onFailure) =>
    productSearch({ query: words, page: 0, pageSize: 20, onSuccess, onFailure }),
  ).then(
    (answer) => answer ?? {},
    () => undefined,
  );
}

/** The product of a code. If there is none, the shopper is told why; `onRead` is called when they press OK. */
export async function searchByCode(code: string, page: Opener, onRead?: () => void): Promise<ProductWsDTO | undefined> {
  const answer = await findProducts(code);
  if (!page.isOpen()) return undefined;
  const [product] = asList(answer?.products);
  if (answer && !answer.products) reportNoResult();
  if (!answer) Dialogs.showLocal('search_camera_label_barcode_search_not_fail', { onOneBtnPress: onRead });
  else if (!product) Dialogs.showLocal('search_camera_label_barcode_search_not_found', { onOneBtnPress: onRead });
  return product;
}

function handToHostedSearch(keyword: string, { onAlgoSearch }: Opener): void {
  if (!onAlgoSearch) {
    NavigationService.replace(FAScreenNameNPageTypes.search, { cameraSearchText: keyword });
    return;
  }
  NavigationService.goBack();
  onAlgoSearch(keyword);
}

async function showKeyword(keyword: string, base64String: string, page: Opener): Promise<void> {
  const answer = await findProducts(keyword);
  if (!page.isOpen()) return;
  if (asList(answer?.products).length) {
    NavigationService.push(FAScreenNameNPageTypes.search_result_image, { keyword, base64String });
    return;
  }
  if (answer) reportNoResult();
  Dialogs.showLocal(PHOTO_FAILED);
}

/** Opens the products that were recognised on a photo, or says that there are none. */
export async function searchByPhoto(base64String: string, page: Opener): Promise<void> {
  const match = await ask<PictureMatch | undefined>((done, failed) =>
    SearchActions.searchProductImage(base64String, done, failed),
  ).then(
    (found) => found ?? {},
    () => undefined,
  );
  if (!page.isOpen()) return;
  const [productCodeArray, products] = [asList(match?.productIDs), asList(match?.products)];
  if (!match) Toast.show(I18n.translate(PHOTO_FAILED), { duration: 1000 });
  else if (match.keyword && BuConfigFlags.isAlgoliaPLPSearchDataSource()) handToHostedSearch(match.keyword, page);
  else if (match.keyword) await showKeyword(match.keyword, base64String, page);
  else if (productCodeArray.length)
    NavigationService.push(FAScreenNameNPageTypes.search_result_image, { base64String, productCodeArray });
  else if (products.length)
    NavigationService.push(FAScreenNameNPageTypes.search_result_image, { base64String, products });
  else Dialogs.showLocal(PHOTO_FAILED);
}
