import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { useAppSelector } from '@/store/use-app-selector';
import { NumberStep } from '@/ui/inputs/NumberStep';
import { Colors } from '@/ui/tokens/design-tokens';
import { lineInBag } from './bag-requests';

interface Props {
  product: ProductWsDTO;
  /** For products that are not put into the bag without their page. */
  onOpen(): void;
  /** Ends with whether the bag holds as many. */
  onChange(quantity: number): Promise<boolean>;
}

/** How many of a product the bag holds, to be changed outside a product tile. */
export function ProductStepper({ product, onOpen, onChange }: Props) {
  const held = useAppSelector((state) => Number(lineInBag(state, product)?.quantity) || 0);
  const needsPrescription = useAppSelector(
    ({ store, cart }) => Boolean(product.ovraPrescription) && store.region === 'tvyid' && !cart.isExpressMode,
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
