import { lazy } from 'react';
import { ProductUtils } from '@/rules/product/product-utils';
import type { Rows } from '../../layout/row-order';

export const supplierRows: Rows = {
  supplierDelivery: {
    Block: lazy(() =>
      import('./SupplierDirectDeliveryModule').then((file) => ({ default: file.SupplierDirectDeliveryModule })),
    ),
    when: ({ variant }) => ProductUtils.getIsSDD(variant),
  },
  aboutThisShop: {
    Block: lazy(() => import('./AboutThisShopModule').then((file) => ({ default: file.AboutThisShopModule }))),
    when: ({ variant }) => Boolean(variant.supplierDescription),
  },
};
