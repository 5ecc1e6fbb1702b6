import * as catalogue from './catalogue';
import * as concernKinds from './concern-kinds';
import * as foundation from './foundation';
import * as history from './history';
import * as products from './products';
import * as scores from './scores';

/** Converts an analysis into texts, icons, orders and codes, for its own pages and for the beauty profile. */
export const BeautyProfileHelper = { ...catalogue, ...concernKinds, ...foundation, ...history, ...products, ...scores };
