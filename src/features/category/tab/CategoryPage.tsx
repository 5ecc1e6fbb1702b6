import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import type { CategoryRecord } from '@/records/catalogue';
import { MemberSession } from '@/session/member-session';
import { CategoryActions } from '@/store/category/actions';
import type { NavigationComponent } from '@/store/category/slice';
import type { RootState } from '@/store/root-reducer';
import { UserSelectors } from '@/store/user-selectors';
import { Colors } from '@/ui/design-tokens';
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

interface State {
  selectedCategoryPosition: number;
  /** The content pages have loaded. */
  pageInit: boolean;
  tagNameArray: InterestTag[];
  topTen: TopTen;
}

const nothingYet: Pick<State, 'tagNameArray' | 'topTen'> = { tagNameArray: [], topTen: { products: [] } };

/** The main categories, and beside them what the selected one has to offer. */
class CategoryPage extends Component<Props, State> {
  override state: State = { selectedCategoryPosition: 0, pageInit: false, ...nothingYet };
  alreadySeen = new Set<string | undefined>();
  isShown = false;

  override componentDidMount(): void {
    const { categoryList, updateNormalData, getCmsContentPages } = this.props;
    this.isShown = true;
    this.tellVisit(categoryList[0]);
    // Links to categories then need not load the tree.
    updateNormalData({ categoryInited: true });
    getCmsContentPages({ pageType: 'ContentPage' }, () => this.isShown && this.setState({ pageInit: true }));
  }

  override componentDidUpdate(previous: Props, { pageInit, selectedCategoryPosition }: State): void {
    const hasNewContent = previous.content !== this.props.content && this.props.content.length > 0;
    const isOther = selectedCategoryPosition !== this.state.selectedCategoryPosition;
    if (hasNewContent || isOther || pageInit !== this.state.pageInit) this.loadExtras();
  }

  override componentWillUnmount(): void {
    this.isShown = false;
    this.props.updateNormalData({ categoryInited: false });
  }

  /** Topics and best sellers of the selected category. What comes after another one was selected is dropped. */
  loadExtras(): void {
    const { categoryList, content } = this.props;
    const { selectedCategoryPosition: position } = this.state;
    const code = categoryList[position]?.categoryCode;
    if (!code) return;
    const keep = <Key extends keyof State>(found: Pick<State, Key>) => {
      if (this.isShown && this.state.selectedCategoryPosition === position) this.setState(found);
    };
    const entries = content.filter(({ sections, link }) => sections && link?.categoryCode === code);
    for (const entry of entries) loadInterestTags(entry, code, (tagNameArray) => keep({ tagNameArray }));
    if (entries.length === 0) keep({ tagNameArray: [] });
    loadTopTen(code, (topTen) => keep({ topTen }));
  }

  loadBought = (): void => {
    if (MemberSession.isLogin()) this.props.getBuyItAgain();
  };

  tellVisit(category?: CategoryRecord): void {
    if (!category) return;
    const { categoryCode: category_id, name: category_name } = category;
    FaEventLog.sendCategoryProductItemEventLog(category);
    InsiderTracker.sendEvent(InsiderStringKey.categoryVisited, { category_id, category_name });
  }

  select = (position: number): void => {
    if (position === this.state.selectedCategoryPosition) return;
    const category = this.props.categoryList[position];
    if (category?.name) {
      InsiderTracker.setmostVisitCategoryCustomAttribute(category.name);
      UxcamEvents.viewCategoryEvent(category.name);
    }
    this.tellVisit(category);
    this.setState({ selectedCategoryPosition: position, ...nothingYet });
  };

  override render() {
    const { categoryList, hasBought } = this.props;
    const { selectedCategoryPosition, tagNameArray, topTen } = this.state;
    const entries = categoryList
      .map((category, position) => ({ category, position }))
      .filter(({ category }) => hasBought || !isBuyItAgain(category));
    // After a sign-out the member's own entry is gone.
    const selected = entries.find(({ position }) => position === selectedCategoryPosition) ?? entries[0];
    return (
      <View style={styles.page}>
        <OnFocus run={this.loadBought} />
        <CategoryRail entries={entries} selected={selected?.position ?? 0} onSelect={this.select} />
        <View style={styles.panel}>
          {selected ? (
            <CategoryPanel
              key={selected.category.categoryCode}
              category={selected.category}
              tags={tagNameArray}
              topTen={topTen}
              alreadySeen={this.alreadySeen}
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
