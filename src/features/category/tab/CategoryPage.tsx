import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { Impressions } from '@/flows/recommended-products';
import type { CategoryRecord } from '@/records/catalogue';
import { MemberSession } from '@/session/member-session';
import { CategoryActions } from '@/store/category/actions';
import type { NavigationComponent } from '@/store/category/slice';
import type { RootState } from '@/store/root-reducer';
import { UserSelectors } from '@/store/user-selectors';
import { Colors } from '@/ui/tokens/design-tokens';
import { isBuyItAgain } from './buy-it-again';
import { CategoryPanel, PanelPlaceholder } from './CategoryPanel';
import { CategoryRail } from './CategoryRail';
import { type InterestTag, loadInterestTags } from './interest-tags';
import { OnFocus } from './OnFocus';
import { loadTopTen, type TopTen } from './top-ten';

interface Props {
  categoryList: CategoryRecord[];
  content: NavigationComponent[];
  /** The member bought something before. */
  hasBought: boolean;
  getBuyItAgain: typeof CategoryActions.getBuyItAgain;
  updateNormalData: typeof CategoryActions.updateNormalData;
  getCmsContentPages: typeof CategoryActions.getCmsContentPages;
}

/** What is loaded for one category alone. */
interface Extras {
  categoryCode?: string;
  /** Missing while they load. */
  tags?: InterestTag[];
  topTen: TopTen;
}

interface State {
  selectedCategoryPosition: number;
  /** The content pages have loaded, or failed to. */
  pageInit: boolean;
  extras?: Extras;
}

/** Links of another category must never be shown under this one's name. */
const extrasOf = (categoryCode: string | undefined, extras?: Extras): Extras =>
  extras && extras.categoryCode === categoryCode ? extras : { categoryCode, topTen: { products: [] } };

const shownOf = ({ categoryList, hasBought }: Props) =>
  categoryList.filter((category) => hasBought || !isBuyItAgain(category));

/** While the member's own entry is hidden, as after a sign-out, the first category is selected instead. */
function selectedOf(props: Props, { selectedCategoryPosition }: State): CategoryRecord | undefined {
  const shown = shownOf(props);
  return shown.find((category) => category === props.categoryList[selectedCategoryPosition]) ?? shown[0];
}

/** The main categories, and beside them what the selected one has to offer. */
class CategoryPage extends Component<Props, State> {
  override state: State = { selectedCategoryPosition: 0, pageInit: false };
  impressions = new Impressions();
  isShown = false;

  override componentDidMount(): void {
    const { updateNormalData, getCmsContentPages } = this.props;
    this.isShown = true;
    this.reportVisit(this.selected);
    // So that links to categories need not load the tree.
    updateNormalData({ categoryInited: true });
    const onEnd = () => this.isShown && this.setState({ pageInit: true });
    getCmsContentPages({ pageType: 'ContentPage' }, onEnd, onEnd);
  }

  override componentDidUpdate(previous: Props, before: State): void {
    const hasNewContent = previous.content !== this.props.content && this.props.content.length > 0;
    const wasSelected = selectedOf(previous, before);
    const isOther = wasSelected?.categoryCode !== this.selected?.categoryCode;
    if (hasNewContent || isOther || before.pageInit !== this.state.pageInit) this.loadExtras();
  }

  override componentWillUnmount(): void {
    this.isShown = false;
    this.props.updateNormalData({ categoryInited: false });
  }

  get selected(): CategoryRecord | undefined {
    return selectedOf(this.props, this.state);
  }

  /**
   * Topics and best sellers of the selected category. Answers that arrive after another one was selected are dropped.
   */
  loadExtras(): void {
    const code = this.selected?.categoryCode;
    if (!code) return;
    const keep = (found: Partial<Extras>) => {
      if (!this.isShown || this.selected?.categoryCode !== code) return;
      this.setState(({ extras }) => ({ extras: { ...extrasOf(code, extras), ...found } }));
    };
    // When new topics fail to load, the current ones stay.
    const showTags = (tags = extrasOf(code, this.state.extras).tags ?? []) => keep({ tags });
    const entries = this.props.content.filter(({ sections, link }) => sections && link?.categoryCode === code);
    for (const entry of entries) loadInterestTags(entry, code, showTags);
    if (entries.length === 0 && this.state.pageInit) keep({ tags: [] });
    loadTopTen(code, (topTen) => keep({ topTen }));
  }

  loadBought = (): void => {
    if (MemberSession.isLogin()) this.props.getBuyItAgain();
  };

  reportVisit(category?: CategoryRecord): void {
    if (!category) return;
    const { categoryCode: category_id, name: category_name } = category;
    FaEventLog.sendCategoryProductItemEventLog(category);
    InsiderTracker.sendEvent(InsiderStringKey.categoryVisited, { category_id, category_name });
  }

  select = (category: CategoryRecord): void => {
    if (category === this.selected) return;
    if (category.name) {
      InsiderTracker.setmostVisitCategoryCustomAttribute(category.name);
      UxcamEvents.viewCategoryEvent(category.name);
    }
    this.reportVisit(category);
    this.setState({ selectedCategoryPosition: this.props.categoryList.indexOf(category) });
  };

  override render() {
    const { selected } = this;
    const { tags, topTen } = extrasOf(selected?.categoryCode, this.state.extras);
    return (
      <View style={styles.page}>
        <OnFocus run={this.loadBought} />
        <CategoryRail categories={shownOf(this.props)} selected={selected} onSelect={this.select} />
        <View style={styles.panel}>
          {selected ? (
            <CategoryPanel
              key={selected.categoryCode}
              category={selected}
              tags={tags}
              topTen={topTen}
              impressions={this.impressions}
            />
          ) : (
            <PanelPlaceholder />
          )}
        </View>
      </View>
    );
  }
}

const none: CategoryRecord[] = [];

export default connect(
  (state: RootState) => ({
    categoryList: state.category.categoryList ?? none,
    content: state.category.contentSlot,
    hasBought:
      UserSelectors.oauthToken(state) !== null && Boolean(state.category.buyItAgainList?.pagination?.totalResults),
  }),
  {
    getBuyItAgain: CategoryActions.getBuyItAgain,
    updateNormalData: CategoryActions.updateNormalData,
    getCmsContentPages: CategoryActions.getCmsContentPages,
  },
)(CategoryPage);

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: Colors.whiteSeven },
  panel: { flex: 1, minWidth: 0 },
});
