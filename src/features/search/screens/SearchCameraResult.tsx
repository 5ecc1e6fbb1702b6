import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ProductList } from '@/features/product-lists';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Colors, Theme } from '@/ui/tokens/design-tokens';
import { asWords } from '../search-text';

/** The products that a photo search found; the photo is in the top bar. */
export default function SearchCameraResult({ route }: ScreenProps<'SearchCameraResult'>) {
  const { base64String, keyword = '', productCodeArray, products } = route.params ?? {};
  const photo = useMemo(() => base64String && { uri: `data:image/jpeg;base64,${base64String}` }, [base64String]);
  const leftButtons = (
    <View style={[styles.square, styles.ground]}>
      {photo ? <AppImage source={photo} webp={false} resizeMode="contain" style={styles.square} /> : null}
    </View>
  );
  return (
    <Screen title={I18n.translate('search_result_title')} appBar={{ leftButtons }} showBag scrolls={false} reachesEnd>
      <ProductList
        query={asWords(keyword)}
        productCodeArray={productCodeArray}
        rawProductData={products}
        showFilterBar
        handleIPhoneXPaddingBottom
        isEnableLoading={false}
        addToCartAnimation={false}
      />
    </Screen>
  );
}

const side = Theme.zeplinSize(25);
const styles = StyleSheet.create({ square: { width: side, height: side }, ground: { backgroundColor: Colors.black } });
