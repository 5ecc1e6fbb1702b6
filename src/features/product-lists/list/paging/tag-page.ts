import { I18n } from '@/config/language/i18n';
import type { ProductSearchResult } from '@/records/product';
import { ask } from '@/store/ask';
import { NununiActions } from '@/store/nununi/actions';
import { NununiHelper, nununiClickEventFromStatus, nununiClickEventToStatus } from '../../tile/nununi-helper';
import type { ProductListProps } from '../product-list-props';
import type { ListState } from './list-state';

const pageSize = 20;

const textsOf = (tags: { text?: string }[] = []): string[] => tags.flatMap(({ text }) => text || []);

/** The tag service's next products for the selected tags, and the list's state with them. */
export function nextTagPage(
  state: ListState,
  done: (codes: string[], change: Partial<ListState>) => void,
  fail: (error: unknown) => void,
): void {
  const { selectedKeywords: tags, servicePage, sortData } = state;
  const payload = {
    tags,
    page: String(servicePage),
    limit: String(pageSize),
    sort: NununiHelper.nununiSelectedSorting(sortData)?.code,
  };
  NununiHelper.callPostNununiPageAPI(
    payload,
    ({ result = {} }) => {
      const found = textsOf(result.suggestionTags ?? result.tags);
      done(NununiHelper.nununiProductCodeAry(result.products), {
        servicePage: servicePage + 1,
        serviceTotal: result.productsTotal,
        relatedKeywords: [...new Set([...state.relatedKeywords, ...found])],
      });
    },
    fail,
  );
}

export const isLastTagPage = ({ servicePage, serviceTotal = 0 }: ListState): boolean =>
  (servicePage - 1) * pageSize >= serviceTotal;

/** The shop returns products in its own order: restores that of the tag service, which applies the chosen sort. */
export function sortInOrderOf(codes: string[] | undefined, page: ProductSearchResult): ProductSearchResult {
  if (!codes) return page;
  const indexOf = ({ code = '' }) => codes.indexOf(code);
  return { ...page, products: page.products && [...page.products].sort((a, b) => indexOf(a) - indexOf(b)) };
}

/** The tags of a category's products; undefined without an answer. */
export async function tagsOfCategory(path = ''): Promise<string[] | undefined> {
  const levels = path ? path.split('||') : [];
  const productType = `${I18n.translate('general_allProduct')} > ${levels.join(' > ')}`;
  const payload = { productType, sort: 'default' };
  const reply = await ask<{ result?: { tags?: { text?: string }[] } } | undefined>((onSuccess, onFailure) =>
    NununiActions.postClassifyProductType(payload, onSuccess, onFailure),
  ).catch(() => undefined);
  return reply && textsOf(reply.result?.tags);
}

/** Reports to the tag service which of its tags was pressed, and where. */
export function reportTagPressed(props: ProductListProps, words: string[]): void {
  const { awooSearchCategory, selectedKeywords = [], awooNununiRelatedKeywordStyle } = props;
  const source = awooSearchCategory ? awooSearchCategory.split('||').at(-1) : selectedKeywords.join(',');
  const { Awoo_Page_from, Awoo_PLP_click_from } = nununiClickEventFromStatus;
  const from = awooNununiRelatedKeywordStyle === 'above' ? Awoo_Page_from : Awoo_PLP_click_from;
  NununiHelper.sendClickNununiTagLog(source ?? '', words, from, nununiClickEventToStatus.Awoo_Page_to);
}
