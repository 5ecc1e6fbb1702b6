import type { Rows } from '../../layout/row-order';
import { choicesOf, variantKindOf } from '../../page/variants';
import { ColourModule } from './ColourModule';
import { SizeModule } from './SizeModule';

export const variantRows: Rows = {
  colour: { Block: ColourModule, when: (page) => variantKindOf(page) === 'COLOR' && choicesOf(page).length > 0 },
  size: { Block: SizeModule, when: (page) => variantKindOf(page) === 'SIZE' && choicesOf(page).length > 1 },
};
