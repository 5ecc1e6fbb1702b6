import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { reportAddedToBag } from '@/analytics/bag-additions';
import { I18n } from '@/config/language/i18n';
import { failureOf, showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { OrderEntryWsDTO } from '@/records/cart';
import { checkIsErrorEntry, getUnavailableProduct } from '@/rules/bag/error-entries';
import { lineName } from '@/rules/bag/line-name';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch, storeState } from '@/store/current-store';
import { underOverlay } from '@/store/under-overlay';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';
import { PageImages } from '@/ui/pictures/page-images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { SampleRow } from '../free-samples/SampleRow';

const sampleCode = (entry: OrderEntryWsDTO | undefined): string => ProductUtils.getProductVariantCode(entry?.product);

/** The sample that the bag holds, unless the bag cannot be ordered with it. */
function chosenSample(): string {
  const { entries } = CartSelectors.getCartResponse(storeState());
  const errorEntries = getUnavailableProduct(entries, storeState().cart.cartVaildateResponse);
  return sampleCode(entries?.find((entry) => entry.freeSample && !checkIsErrorEntry(entry, errorEntries)));
}

async function remove(sample: OrderEntryWsDTO): Promise<void> {
  await ask((onSuccess, onFail) => CartActions.deleteCartEntry({ ...lineName(sample), onSuccess, onFail }));
}

async function add(code: string): Promise<void> {
  const answer = await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code, qty: 1, onSuccess, onFail }));
  if (answer?.statusCode === 'noStock') throw failureOf('mybag_free_sample_label_gone');
  if (answer?.statusCode === 'fail') throw new Error('The sample was refused');
}

/** Every order comes with one free sample: which one is chosen here. */
export default function MyBagFreeSample({ navigation }: ScreenProps<'MyBagFreeSample'>) {
  const samples = useAppSelector((state) => state.freeSample.freeSampleList?.products);
  const [chosen, setChosen] = useState(chosenSample);
  const isSaving = useRef(false);
  /** No longer in the bag, though the cart in the store still shows it until the reload. */
  const removed = useRef<OrderEntryWsDTO>(undefined);

  /** The bag keeps its sample when the other one is refused. */
  async function restore(): Promise<void> {
    if (!removed.current) return;
    await add(sampleCode(removed.current));
    removed.current = undefined;
  }

  async function replace(before: OrderEntryWsDTO | undefined): Promise<void> {
    try {
      if (before) {
        await remove(before);
        removed.current = before;
      }
      if (!chosen) return;
      await add(chosen).catch(async (refusal) => {
        await restore().catch(() => undefined);
        throw refusal;
      });
      reportAddedToBag({ item: { productId: chosen }, quantity: 1 });
    } finally {
      isSaving.current = false;
      // The bag has changed, or may have.
      dispatch(CartActions.setNeedReloadMyBag(true));
    }
  }

  async function confirm(): Promise<void> {
    if (isSaving.current) return;
    const { entries } = CartSelectors.getCartResponse(storeState());
    const before = entries?.find((entry) => entry.freeSample && entry !== removed.current);
    if (sampleCode(before) === chosen) {
      NavigationService.goBack();
      return;
    }
    isSaving.current = true;
    try {
      await underOverlay(() => replace(before));
      if (navigation.isFocused()) NavigationService.goBack();
    } catch (error) {
      showFailure(error);
    }
  }

  return (
    <Screen
      title={I18n.translate('mybag_free_sample_title')}
      scrolls={false}
      isEmpty={!samples?.length}
      empty={{ picture: PageImages.icon_no_rewards() }}
      button={{ label: I18n.translate('mybag_free_sample_label_confirm'), onPress: confirm }}
    >
      <View style={styles.banner}>
        <CustomText style={styles.promise}>
          {`${I18n.translate('mybag_label_get')} `}
          <CustomText style={[styles.promise, styles.highlight]}>
            {I18n.translate('mybag_label_1FreeSample')}
          </CustomText>
          {` ${I18n.translate('mybag_label_withEveryOrder')}`}
        </CustomText>
      </View>
      <FlatList
        role="radiogroup"
        aria-label={I18n.translate('mybag_free_sample_title')}
        data={samples}
        extraData={chosen}
        keyExtractor={(sample, index) => sample.code ?? String(index)}
        renderItem={({ item }) => {
          const code = ProductUtils.getProductVariantCode(item);
          const isChosen = code === chosen;
          return <SampleRow product={item} isChosen={isChosen} onPress={() => setChosen(isChosen ? '' : code)} />;
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  banner: { padding: Theme.zeplinSize(16), backgroundColor: Colors.purpleBlue },
  promise: { fontSize: Typography.zeplin.font16, color: Colors.white, textAlign: 'center' },
  highlight: { fontFamily: Typography.fontFamily.bold, color: Colors.sunflowerYellow },
});
