import { StyleSheet, View } from 'react-native';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';

interface Props {
  product: ProductWsDTO;
  isChosen: boolean;
  onPress: () => void;
}

/** A sample to choose. A sold-out one cannot be chosen. */
export function SampleRow({ product, isChosen, onPress }: Props) {
  const isOut = ProductUtils.isOutOfStock(product);
  const mark = isChosen ? Images.radioBtn_selected() : Images.radioBtn_unselected();
  return (
    <CustomTouchableOpacity role="radio" aria-checked={isChosen} disabled={isOut} onPress={onPress} style={styles.row}>
      <AppImage
        source={{ uri: ProductUtils.getPDPProductCoverImage(product) }}
        style={[styles.picture, isOut && styles.out]}
      />
      <View style={styles.texts}>
        <CustomText style={styles.brand}>{ProductUtils.getPDPBrandName(product)}</CustomText>
        <CustomText numberOfLines={2} style={styles.name}>
          {ProductUtils.getPDPProductName(product)}
        </CustomText>
        {isOut && <CustomText style={styles.reason}>{ProductUtils.getStockLabel('outOfStock')}</CustomText>}
      </View>
      {!isOut && <AppImage source={mark} style={styles.mark} />}
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(12),
    padding: zeplinSize(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.separatorGrey,
    backgroundColor: Colors.white,
  },
  out: { opacity: 0.4 },
  picture: { width: zeplinSize(72), height: zeplinSize(72), borderRadius: 8 },
  texts: { flex: 1, gap: zeplinSize(4) },
  brand: { fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font14 },
  name: { fontSize: Typography.zeplin.font14, color: Colors.brownishGrey },
  reason: { fontSize: Typography.zeplin.font12, color: Colors.errorRed },
  mark: { width: zeplinSize(24), height: zeplinSize(24) },
});
