import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import type { ScreenProps } from '@/navigation/routes';
import type { CategoryKeyword } from '@/records/catalogue';
import { currentStore } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { Colors } from '@/ui/tokens/design-tokens';
import CategoryTabs from '../details/CategoryTabs';
import { CategoryTopBar } from '../details/CategoryTopBar';
import type { CategoryPageParams } from '../details/category-tabs';

interface Props extends ScreenProps<'CategoryDetailPage'> {
  submitTrackOmguk: typeof FormActions.submitTrackOmguk;
}

interface State {
  params: CategoryPageParams;
  /** Counts the parameters that the page was opened with. */
  visit: number;
  title?: string;
}

const none: CategoryPageParams = {};

/** The products of a category, or of a topic that may interest the shopper. */
class CategoryDetailPage extends Component<Props, State> {
  override state: State = { params: none, visit: 0 };

  /** Opened again with other parameters it counts as another page. */
  static getDerivedStateFromProps({ route: { params } }: Props, state: State): Partial<State> | null {
    if (params === state.params && state.visit > 0) return null;
    return { params, visit: state.visit + 1, title: params.selectedSubCategory?.name ?? params.title };
  }

  override componentDidMount(): void {
    this.reportCampaign().catch(() => undefined);
  }

  async reportCampaign(): Promise<void> {
    const advertisingId = await LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID);
    const region = currentStore.region();
    if (!advertisingId) return;
    this.props.submitTrackOmguk({ action: 'productcategory', ex2: 'CategoryName', advertisingId, region });
  }

  onKeyword = ({ display = '' }: CategoryKeyword): void => {
    if (this.state.params.isFromYouMayInterested) this.setState({ title: display });
  };

  override render() {
    const { params, visit, title } = this.state;
    return (
      <View style={styles.page}>
        <CategoryTopBar title={title} />
        <CategoryTabs key={visit} params={params} onKeyword={this.onKeyword} />
      </View>
    );
  }
}

export default connect(null, { submitTrackOmguk: FormActions.submitTrackOmguk })(CategoryDetailPage);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.black } });
