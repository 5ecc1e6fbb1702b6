import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { I18n } from '@/config/language/i18n';
import { addWithoutPage, useSaleClock } from '@/features/product-lists';
import { openRecommended } from '@/flows/recommended-products';
import type { ProductWsDTO } from '@/records/product';
import { formatMoney } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { Button } from '@/ui/buttons/Button';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Divider } from '@/ui/layout/Divider';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps, PageExtras } from '../../page/types';
import { fullNameOf, ProductPicture } from './ProductPicture';
import { useImpressions } from './use-impressions';

interface LineProps {
  product: ProductWsDTO;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
  /** Undefined for the current product. */
  onOpen?: () => void;
}

function Line({ product, isTicked, onTick, onOpen }: LineProps) {
  const name = fullNameOf(product);
  const oldPrice = ProductUtils.getPDPMarkDownPrice(product);
  const facts = (
    <>
      <ProductPicture product={product} side={72} />
      <View style={styles.texts}>
        {!onOpen && (
          <CustomText variant="captionStrong" color="accent">
            {I18n.translate('recommendation_level3_current_title')}
          </CustomText>
        )}
        <CustomText variant="caption" numberOfLines={2}>
          {name}
        </CustomText>
        <CustomText variant="bodyStrong" color={oldPrice ? 'price' : 'text'}>
          {ProductUtils.getPDPCurrentPrice(product)}
        </CustomText>
        {!!oldPrice && (
          <CustomText variant="caption" color="textMuted">
            {`${I18n.translate('pdp_frequentlyBuyTogether_RRP')} `}
            <CustomText variant="caption" color="textMuted" style={styles.struck}>
              {oldPrice}
            </CustomText>
          </CustomText>
        )}
      </View>
    </>
  );
  return (
    <View style={styles.line}>
      <Checkbox label={name} isLabelHidden isChecked={isTicked} onChange={onTick} />
      {onOpen ? (
        <CustomTouchableOpacity role="link" aria-label={name} onPress={onOpen} style={[styles.line, styles.rest]}>
          {facts}
        </CustomTouchableOpacity>
      ) : (
        <View style={[styles.line, styles.rest]}>{facts}</View>
      )}
    </View>
  );
}

function Pair({ page, product, recommendInfo }: BlockProps & NonNullable<PageExtras['boughtTogether']>) {
  const [hasOwn, setHasOwn] = useState(true);
  const [hasPaired, setHasPaired] = useState(true);
  const [isAdding, setIsAdding] = useState(false);
  const ref = useImpressions([product], recommendInfo);
  useSaleClock(page.variant.flashSalePrice);
  useSaleClock(product.flashSalePrice);
  const ticked = [...(hasOwn ? [page.variant] : []), ...(hasPaired ? [product] : [])];
  const total = ticked.reduce((sum, one) => sum + (Number(ProductUtils.getPDPCurrentPrice(one, false)) || 0), 0);
  const title = I18n.translate('pdp_frequentlyBuyTogether_title');

  async function addSelectedToCart() {
    setIsAdding(true);
    const own = hasOwn && page.actions.addToBag(page.variantCode, 1);
    const addPaired = () => {
      O2aiTracker.postO2aiAddToBasket(product, recommendInfo);
      return page.actions.addToBag(ProductUtils.getProductVariantCode(product), 1);
    };
    await Promise.all([own, hasPaired && addWithoutPage(product, 0, addPaired)]);
    setIsAdding(false);
  }

  return (
    <View ref={ref} collapsable={false} role="group" aria-label={title} style={styles.pair}>
      <SectionHeading title={title} />
      <Line product={page.variant} isTicked={hasOwn} onTick={setHasOwn} />
      <Line
        product={product}
        isTicked={hasPaired}
        onTick={setHasPaired}
        onOpen={() => openRecommended(product, recommendInfo)}
      />
      <Divider />
      <View style={styles.line}>
        <View style={styles.rest}>
          <CustomText variant="caption" color="textSecondary">
            {I18n.translate('pdp_frequentlyBuyTogether_total')}
          </CustomText>
          <CustomText variant="heading" testID="pair-total">
            {formatMoney(total, String(ProductUtils.getPDPCurrentPrice(page.variant)))}
          </CustomText>
        </View>
        <Button
          kind="secondary"
          isSmall
          label={I18n.translate(
            ticked.length === 2 ? 'pdp_frequentlyBuyTogether_addBoth' : 'pdp_frequentlyBuyTogether_addOne',
          )}
          disabled={ticked.length === 0 || Boolean(page.pendingVariantCode)}
          isBusy={isAdding}
          onPress={addSelectedToCart}
        />
      </View>
    </View>
  );
}

/** The current variant and the product that is most often bought with it, which one press adds to the bag. */
export function FrequentlyBuyTogetherModule({ page }: BlockProps) {
  const pair = page.extras.boughtTogether;
  if (!pair) return null;
  return (
    <Block>
      <Pair page={page} {...pair} />
    </Block>
  );
}

const styles = StyleSheet.create({
  pair: { gap: Spacing.small },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  rest: { flex: 1 },
  texts: { flex: 1, gap: 2 },
  struck: { textDecorationLine: 'line-through' },
});
