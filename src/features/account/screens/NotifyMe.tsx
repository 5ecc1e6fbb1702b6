import { I18n } from '@/config/language/i18n';
import { EditableProducts } from '@/features/product-lists';
import { ProductUtils } from '@/rules/product/product-utils';
import { PageImages } from '@/ui/pictures/page-images';
import { TestIds } from '@/ui/test-ids';
import { useInterests } from '../notify-me/use-interests';

/** The products that the member wants to be notified about when they are back in stock. */
export default function NotifyMe() {
  const { load, products, remove } = useInterests();
  return (
    <EditableProducts
      load={load}
      products={products}
      isFromNotifyMe
      texts={{
        title: I18n.translate('notify_me_title'),
        edit: I18n.translate('notify_me_button_edit'),
        done: I18n.translate('notify_me_button_done'),
        selectAll: I18n.translate('notify_me_label_select_all'),
        delete: I18n.translate('notify_me_label_delete'),
        empty: I18n.translate('notify_me_label_empty'),
      }}
      emptyPicture={PageImages.emptyNotifyMe()}
      emptyTestId={TestIds.myBagTextEmpty}
      onDelete={(product) => void remove([ProductUtils.getProductVariantCode(product)])}
      onDeleteSelected={async (codes) => {
        void remove(codes);
        return true;
      }}
    />
  );
}
