import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { CategoryKeyword } from '@/records/catalogue';
import { CategoryActions } from '@/store/category/actions';
import { currentStore, dispatch } from '@/store/current-store';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { CategoryTagHorizontalScrollView, places } from '../grid-items/CategoryTagHorizontalScrollView';
import type { ListState } from './paging/list-state';
import type { ProductListProps } from './product-list-props';

const shown = 10;

const drawSome = (keywords: CategoryKeyword[]): CategoryKeyword[] =>
  keywords
    .map((keyword) => ({ keyword, place: Math.random() }))
    .sort((a, b) => a.place - b.place)
    .slice(0, shown)
    .map(({ keyword }) => keyword);

interface Props {
  relatedKeywords: NonNullable<ProductListProps['relatedKeywords']>;
  /** Called when the keyword has products. */
  onFound: (keyword: NonNullable<ListState['keyword']>, codes: string[]) => void;
}

/** Words by which other customers search the category. Pressing one shows its products. */
export function CategoryKeywords({ relatedKeywords: { categoryCode, keywords }, onFound }: Props) {
  const [drawn, setDrawn] = useState<CategoryKeyword[]>([]);
  const row = useRef<ScrollView>(null);
  const isLoading = useRef(false);
  const isThere = drawn.length > 0;
  useEffect(() => {
    if (!isThere && keywords?.length) setDrawn(drawSome(keywords));
  }, [isThere, keywords]);

  const choose = (index: number) => {
    const keyword = drawn[index];
    if (!keyword || isLoading.current) return;
    isLoading.current = true;
    const onEnd = () => {
      isLoading.current = false;
    };
    const failure = () => Dialogs.showLocal('category_tag_product_not_found');
    const success = (reply?: { _id?: string; base_products?: string[] }) => {
      if (!reply?.base_products?.length) {
        failure();
        return;
      }
      setDrawn(drawSome(keywords ?? []));
      row.current?.scrollTo({ x: 0 });
      onFound({ ...keyword, _id: reply._id }, reply.base_products);
    };
    const { region, language } = currentStore.state()?.store ?? {};
    const lang = I18n.languages[region ?? '']?.ooc[language ?? ''];
    const request = { categoryCode, originalKeyword: keyword.original, lang };
    dispatch({ ...CategoryActions.getCategoryTagProduct(request, success, failure), onEnd });
  };

  if (!categoryCode) return null;
  return (
    <SteadyPlace isEmpty={keywords?.length === 0}>
      <CategoryTagHorizontalScrollView
        data={isThere ? drawn.map(({ display }) => display ?? '') : places}
        onTabBtnClick={choose}
        myScroll={row}
      />
    </SteadyPlace>
  );
}
