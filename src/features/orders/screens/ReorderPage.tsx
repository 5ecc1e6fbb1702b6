import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Product } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { useLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { addToBagAgain } from '../reorder/add-to-bag';
import { loadBoughtBefore } from '../reorder/bought-before';
import { areSelected, toggle } from '../selection/selection';

const codeOf = (product: ProductWsDTO) => ProductUtils.getProductVariantCode(product) ?? '';

/** The products that the member has bought before, to select and add to the bag, one of each. */
export default function ReorderPage({ navigation }: ScreenProps<'ReorderPage'>) {
  const load = useLoad(loadBoughtBefore);
  const products = load.data ?? [];
  const codes = products.map(codeOf);
  const [selected, setSelected] = useState<string[]>([]);
  const [isAdding, setIsAdding] = useState(false);

  const addToBag = useOneAtATime(async () => {
    setIsAdding(true);
    const entries = selected.map((code) => ({ product: { ...products[codes.indexOf(code)], code }, quantity: 1 }));
    const isAdded = await addToBagAgain(undefined, entries);
    setIsAdding(false);
    if (isAdded && navigation.isFocused()) NavigationService.navigate('Main', { screen: 'Cart' });
  });

  return (
    <Screen
      title={I18n.translate('orderHistory_reorder_title_reorder')}
      testID="buy-again"
      scrolls={false}
      load={load}
      isEmpty={products.length === 0}
      empty={{
        picture: PageImages.orderHistory(),
        text: I18n.translate('orderHistory_reorder_label_isEmptyHere'),
        testID: TestIds.myBagTextEmpty,
      }}
      button={{
        label: I18n.translate('orderHistory_reorder_buttom_addToBag', { R1: String(selected.length) }),
        disabled: selected.length === 0,
        isBusy: isAdding,
        onPress: addToBag,
      }}
    >
      <FlatList
        data={products}
        extraData={selected}
        keyExtractor={codeOf}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View>
            <CustomText {...TestIds.testID(TestIds.textFavourite)} variant="body" color="textSecondary">
              {I18n.translate('orderHistory_reorder_label_desc')}
            </CustomText>
            <Checkbox
              label={I18n.translate('orderHistory_reorder_button_selectAll')}
              testId={TestIds.textSelectAll}
              isChecked={areSelected(selected, codes)}
              onChange={() => setSelected(areSelected(selected, codes) ? [] : codes)}
            />
          </View>
        }
        renderItem={({ item, index }) => (
          <Product
            productData={item}
            index={index}
            isChecked={selected.includes(codeOf(item))}
            onPressItem={() => setSelected((before) => toggle(before, [codeOf(item)]))}
            isEditMode
            isReorder
            isRowMode
            isSmallImage
            isDisableRatingView
            isDisableCartButton
            isDisableHeartIcon
            disableHighLight
            leftRightPadding={0}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { padding: Spacing.base, gap: Spacing.smaller } });
