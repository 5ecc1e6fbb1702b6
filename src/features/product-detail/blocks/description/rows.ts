import { lazy } from 'react';
import type { Rows } from '../../layout/row-order';
import { featuresOf } from './attribute-rows';

export const descriptionRows: Rows = {
  description: {
    Block: lazy(() => import('./ProductDescription').then((file) => ({ default: file.ProductDescription }))),
    when: ({ variant }) => Boolean(variant.description) || featuresOf(variant).length > 0,
  },
};
