import { marketFacts } from '@/config/market-facts';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { useAppSelector } from '@/store/use-app-selector';
import { NumberStep } from '@/ui/inputs/NumberStep';
import { Colors } from '@/ui/tokens/design-tokens';
import { lineInBag } from './bag-requests';

interface Props {
  product: ProductWsDTO;
  /** For products that can only be added on their page. */
  onOpen(): void;
  /** Resolves with whether the bag contains that quantity. */
  onChange(quantity: number): Promise<boolean>;
}

/** A stepper for the product's quantity in the bag, outside a product tile. */
export function ProductStepper({ product, onOpen, onChange }: Props) {
  const held = useAppSelector((state) => Number(lineInBag(state, product)?.quantity) || 0);
  const needsPrescription = useAppSelector(
    ({ store, cart }) =>
      Boolean(product.ovraPrescription) && Boolean(marketFacts(store.region).needsPrescription) && !cart.isExpressMode,
  );
  return (
    <NumberStep
      code={product.code}
      productData={product}
      isSubscription={ProductUtils.isSubscriptionOnly(product)}
      jumpToPDP={onOpen}
      defaultValue={held}
      max={product.maxOrderQuantity ?? -1}
      isButtonDisable={needsPrescription}
      isVersionBorderColour={needsPrescription ? Colors.warmGrey : Colors.black}
      onChange={onChange}
    />
  );
}
