import { Component } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { changeWish } from '@/flows/member-lists';
import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { ProductWsDTO } from '@/records/product';
import { underOverlay } from '@/store/under-overlay';
import { Button } from '@/ui/buttons/Button';
import { Checkbox } from '@/ui/inputs/Checkbox';
import { Divider } from '@/ui/layout/Divider';
import { BottomSafeArea } from '@/ui/layout/SafeArea';
import { Screen } from '@/ui/layout/Screen';
import { Images } from '@/ui/pictures/images';
import { PageLoad } from '@/ui/states/page-load';
import { TestIds } from '@/ui/test-ids';
import { Spacing } from '@/ui/tokens/design-tokens';
import { WishPlaceholder, WishRow } from '../WishRow';
import { codeOf, deleteWishes, loadWishes, reportDeleted } from '../wishes';

interface State {
  isEditMode: boolean;
  /** Variant codes. */
  selected: string[];
}

/** The member's wish list: products are opened, added to the bag and deleted here. */
export default class WishList extends Component<ScreenProps<'my_account_wishlistdetail'>, State> {
  override state: State = { isEditMode: false, selected: [] };
  load = new PageLoad(this, loadWishes);
  isDeleting = false;
  stopListening?: () => void;

  override componentDidMount(): void {
    this.load.reload();
    // A heart may have changed on the page that covered this one.
    this.stopListening = this.props.navigation.addListener('focus', () => {
      if (this.load.status !== 'loading') this.load.refresh();
    });
  }

  override componentWillUnmount(): void {
    this.stopListening?.();
    this.load.cancel();
  }

  toggle = (product: ProductWsDTO): void => {
    const code = codeOf(product);
    this.setState(({ selected }) => ({
      selected: selected.includes(code) ? selected.filter((one) => one !== code) : [...selected, code],
    }));
  };

  /** Returns whether the products are gone. */
  async delete(codes: string[], request: () => Promise<unknown>): Promise<boolean> {
    if (this.isDeleting) return false;
    this.isDeleting = true;
    try {
      await underOverlay(request);
      const products = this.load.data ?? [];
      const isGone = (product: ProductWsDTO) => codes.includes(codeOf(product));
      products.filter(isGone).forEach(reportDeleted);
      this.load.replace(products.filter((product) => !isGone(product)));
      return true;
    } catch (error) {
      showFailure(error);
      return false;
    } finally {
      this.isDeleting = false;
    }
  }

  deleteOne = (product: ProductWsDTO) => this.delete([codeOf(product)], async () => changeWish(codeOf(product), false));

  deleteSelected = async (): Promise<void> => {
    const { selected } = this.state;
    if (await this.delete(selected, () => deleteWishes(selected))) this.setState({ selected: [], isEditMode: false });
  };

  renderRow = ({ item, index }: { item: ProductWsDTO; index: number }) => (
    <WishRow
      product={item}
      index={index}
      isEditMode={this.state.isEditMode}
      isChecked={this.state.selected.includes(codeOf(item))}
      onToggle={this.toggle}
      onDelete={this.deleteOne}
    />
  );

  override render() {
    const products = this.load.data ?? [];
    const isEditMode = this.state.isEditMode && products.length > 0;
    const editButton = (
      <Button
        kind="plain"
        label={I18n.translate('wish_list_button_edit')}
        testId={TestIds.wishLishtBtnEdit}
        onPress={() => this.setState({ isEditMode: true })}
      />
    );
    const selectAll = (
      <Checkbox
        label={I18n.translate('wish_list_label_select_all')}
        isChecked={products.every((product) => this.state.selected.includes(codeOf(product)))}
        onChange={(isChecked) => this.setState({ selected: isChecked ? products.map(codeOf) : [] })}
        testId={TestIds.wishLishtSelectAll}
        style={styles.selectAll}
      />
    );
    const deleteLabel = I18n.translate('wish_list_label_delete');
    return (
      <Screen
        title={I18n.translate('wish_list_title')}
        onBack={isEditMode ? () => this.setState({ isEditMode: false }) : undefined}
        right={products.length > 0 && !isEditMode && editButton}
        load={this.load}
        placeholder={<WishPlaceholder />}
        isEmpty={products.length === 0}
        empty={{
          picture: Images.emptyWishlist(),
          text: I18n.translate('wish_list_label_empty'),
          button: {
            label: I18n.translate('wish_list_button_browse'),
            onPress: () => NavigationService.navigate('Home'),
          },
        }}
        {...(products.length === 0 && this.load.status === 'ready' && { testID: TestIds.wishLishtTextEmpty })}
        scrolls={false}
        reachesEnd
        footer={isEditMode && selectAll}
        button={
          isEditMode && {
            label: deleteLabel,
            testId: TestIds.wishLishtBtnDelete,
            disabled: this.state.selected.length === 0,
            onPress: this.deleteSelected,
          }
        }
      >
        <FlatList
          data={products}
          extraData={this.state}
          keyExtractor={codeOf}
          renderItem={this.renderRow}
          ItemSeparatorComponent={Separator}
          ListFooterComponent={BottomSafeArea}
        />
      </Screen>
    );
  }
}

const Separator = () => <Divider kind="inset" />;

const styles = StyleSheet.create({ selectAll: { marginVertical: -Spacing.smaller } });
