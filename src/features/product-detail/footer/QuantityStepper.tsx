import { type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { ProductUtils } from '@/rules/product/product-utils';
import { QuantityField } from '@/ui/inputs/QuantityField';
import { ToolTips } from '@/ui/overlays/ToolTips';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { limitOf } from '../page/quantity';
import type { BlockProps } from '../page/types';

interface Props extends BlockProps {
  ref: RefObject<View | null>;
  quantity: number;
}

const size = { width: Theme.deviceWidth < 360 ? 100 : 112, height: Spacing.touch, borderRadius: Spacing.touch / 2 };

/** The page limits the quantity; the stepper explains why a higher one was refused. */
export function QuantityStepper({ ref, page: { variant, actions }, quantity }: Props) {
  // While the shopper types, the field may be empty. That counts as 1.
  const [isEmptied, setIsEmptied] = useState(false);

  function ask(wanted: number, isEmpty = false) {
    setIsEmptied(isEmpty);
    actions.setQuantity(wanted);
    if (wanted <= limitOf(variant)) return;
    ToolTips.showLimit(ref.current, ProductUtils.getMaximumQtyReachedToolTipsMessage(variant, variant.flashSalePrice));
  }

  return (
    <QuantityField
      ref={ref}
      value={isEmptied && quantity === 1 ? '' : String(quantity)}
      onMinus={() => ask(quantity - 1)}
      onPlus={() => ask(quantity + 1)}
      onChangeText={(text) => ask(Number(text), text === '')}
      onEndEditing={() => setIsEmptied(false)}
      style={size}
    />
  );
}
