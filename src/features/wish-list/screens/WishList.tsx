import { useRef } from 'react';
import { I18n } from '@/config/language/i18n';
import { EditableProducts } from '@/features/product-lists';
import { changeWish, removeFromList } from '@/flows/member-lists';
import { showFailure } from '@/flows/show-failure';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { underOverlay } from '@/store/under-overlay';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { deleteWishes, loadWishes, reportDeleted } from '../wishes';

/** The member's wish list. */
export default function WishList() {
  const load = useLoad(loadWishes);
  // A heart may have changed on the page that covered this one.
  useOnReturn(load.refresh);
  const isDeleting = useRef(false);

  /** Returns whether the products are gone. */
  async function remove(codes: string[], request: () => Promise<unknown>): Promise<boolean> {
    if (isDeleting.current) return false;
    isDeleting.current = true;
    try {
      await underOverlay(request);
      const products = load.data ?? [];
      const isGone = (product: ProductWsDTO) => codes.includes(ProductUtils.getProductVariantCode(product));
      products.filter(isGone).forEach(reportDeleted);
      load.replace(products.filter((product) => !isGone(product)));
      return true;
    } catch (error) {
      showFailure(error);
      return false;
    } finally {
      isDeleting.current = false;
    }
  }

  function removeOne(product: ProductWsDTO): void {
    const code = ProductUtils.getProductVariantCode(product);
    void remove([code], () => removeFromList(changeWish, code));
  }

  return (
    <EditableProducts
      load={load}
      products={load.data ?? []}
      texts={{
        title: I18n.translate('wish_list_title'),
        edit: I18n.translate('wish_list_button_edit'),
        selectAll: I18n.translate('wish_list_label_select_all'),
        delete: I18n.translate('wish_list_label_delete'),
        empty: I18n.translate('wish_list_label_empty'),
      }}
      emptyPicture={PageImages.emptyWishlist()}
      emptyTestId={TestIds.wishLishtTextEmpty}
      onDelete={removeOne}
      onDeleteSelected={(codes) => remove(codes, () => deleteWishes(codes))}
    />
  );
}
