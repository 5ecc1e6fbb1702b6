import type { Rows } from '../../layout/row-order';
import { FindYourFoundationModule } from './FindYourFoundationModule';
import { TryThisColourModule, TryThisShadeModule } from './TryOnButtons';
import { canTryOn, isFoundation } from './try-on';

export const tryOnRows: Rows = {
  tryOnShade: { Block: TryThisShadeModule, when: ({ variant }) => canTryOn(variant, 'makeUp') },
  tryOnHair: { Block: TryThisColourModule, when: ({ variant }) => canTryOn(variant, 'hair') },
  foundation: { Block: FindYourFoundationModule, when: ({ variant }) => isFoundation(variant) },
};
