import { Component } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { NetworkError } from '@/network/network-error';
import type { CartValidationResult, CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import type { ProductWsDTO } from '@/records/product';
import { checkIsErrorEntry, getUnavailableProduct } from '@/rules/bag/error-entries';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { dispatch } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { underOverlay } from '@/store/under-overlay';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { SampleRow } from '../free-samples/SampleRow';

const mapState = (state: RootState) => ({
  samples: state.freeSample.freeSampleList?.products,
  cart: CartSelectors.getCartResponse(state),
  validation: state.cart.cartVaildateResponse,
});

type Props = { samples?: ProductWsDTO[]; cart: CartWsDTO; validation?: CartValidationResult };

/** The sample that the cart holds, unless the cart cannot be ordered with it. */
function chosenSample(cart: CartWsDTO, validation?: CartValidationResult): OrderEntryWsDTO | undefined {
  const errorEntries = getUnavailableProduct(cart.entries, validation);
  return cart.entries?.find((entry) => entry.freeSample && !checkIsErrorEntry(entry, errorEntries));
}

const sampleCode = (entry: OrderEntryWsDTO | undefined): string => ProductUtils.getProductVariantCode(entry?.product);

/** Every order comes with one free sample: which one is chosen here. */
class FreeSamplePage extends Component<Props, { chosen: string }> {
  override state = { chosen: sampleCode(chosenSample(this.props.cart, this.props.validation)) };
  isSaving = false;
  isOpen = true;
  /** No longer in the bag, though the cart in the store still shows it until the reload. */
  removed?: OrderEntryWsDTO;

  override componentWillUnmount(): void {
    this.isOpen = false;
  }

  choose = (code: string): void => this.setState(({ chosen }) => ({ chosen: chosen === code ? '' : code }));

  confirm = async (): Promise<void> => {
    const before = this.props.cart.entries?.find((entry) => entry.freeSample && entry !== this.removed);
    if (this.isSaving) return;
    if (sampleCode(before) === this.state.chosen) {
      NavigationService.goBack();
      return;
    }
    this.isSaving = true;
    const save = () =>
      this.replace(before).finally(() => {
        this.isSaving = false;
        // The bag has changed, or may have.
        dispatch(CartActions.setNeedReloadMyBag(true));
      });
    try {
      await underOverlay(save);
      if (this.isOpen) NavigationService.goBack();
    } catch (error) {
      Dialogs.showApiError((error as Partial<NetworkError>)?.getMessage?.());
    }
  };

  /** The sample in the bag is removed first. */
  async replace(before: OrderEntryWsDTO | undefined): Promise<void> {
    const entryNumber = before?.entryNumber;
    if (entryNumber !== undefined) {
      await ask((onSuccess, onFail) => CartActions.deleteCartEntry({ entryNumber, onSuccess, onFail }));
      this.removed = before;
    }
    const { chosen } = this.state;
    if (!chosen) return;
    const answer = await ask((onSuccess, onFail) =>
      CartActions.getCartsEntries({ code: chosen, qty: 1, onSuccess, onFail }),
    );
    const isGone = answer?.statusCode === 'noStock';
    if (!isGone && answer?.statusCode !== 'fail') return;
    throw { getMessage: () => (isGone ? I18n.translate('mybag_free_sample_label_gone') : '') };
  }

  renderSample = ({ item }: { item: ProductWsDTO }) => {
    const code = ProductUtils.getProductVariantCode(item);
    return <SampleRow product={item} isChosen={code === this.state.chosen} onPress={() => this.choose(code)} />;
  };

  renderBanner() {
    const before = `${I18n.translate('mybag_label_get')} `;
    const after = ` ${I18n.translate('mybag_label_withEveryOrder')}`;
    return (
      <View style={styles.banner}>
        <CustomText style={styles.promise}>
          {before}
          <CustomText style={[styles.promise, styles.highlight]}>
            {I18n.translate('mybag_label_1FreeSample')}
          </CustomText>
          {after}
        </CustomText>
      </View>
    );
  }

  override render() {
    const { samples } = this.props;
    return (
      <Screen
        title={I18n.translate('mybag_free_sample_title')}
        scrolls={false}
        isEmpty={!samples?.length}
        empty={{ picture: Images.icon_no_rewards() }}
        button={{ label: I18n.translate('mybag_free_sample_label_confirm'), onPress: this.confirm }}
      >
        {this.renderBanner()}
        <FlatList
          role="radiogroup"
          aria-label={I18n.translate('mybag_free_sample_title')}
          data={samples}
          extraData={this.state.chosen}
          keyExtractor={(sample, index) => sample.code ?? String(index)}
          renderItem={this.renderSample}
        />
      </Screen>
    );
  }
}

const styles = StyleSheet.create({
  banner: { padding: Theme.zeplinSize(16), backgroundColor: Colors.purpleBlue },
  promise: { fontSize: Typography.zeplin.font16, color: Colors.white, textAlign: 'center' },
  highlight: { fontFamily: Typography.fontFamily.bold, color: Colors.sunflowerYellow },
});

export default connect(mapState)(FreeSamplePage);
