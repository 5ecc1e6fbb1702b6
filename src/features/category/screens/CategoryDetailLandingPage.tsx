import { Component } from 'react';
import { joined } from '@/analytics/event-items';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { LandingPage } from '@/features/content';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { CategoryRecord } from '@/records/catalogue';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { CategoryFrame } from '../details/CategoryFrame';
import { openSubCategory } from '../details/open-sub-category';

type Props = ScreenProps<'CategoryDetailLandingPage'>;

interface State {
  isShowSubHeader: boolean;
}

/** What the shop's editors show of a main category, below its sub-categories. */
export default class CategoryDetailLandingPage extends Component<Props, State> {
  override state: State = { isShowSubHeader: false };

  override componentDidMount(): void {
    this.reportVisit();
  }

  /** Opening or closing the grid counts as a visit too. */
  override componentDidUpdate(): void {
    this.reportVisit();
  }

  get category(): CategoryRecord {
    return this.props.route.params.selectedCategory;
  }

  reportVisit(): void {
    const { name: category_name = '', categoryCode: category_id, subCategoryList } = this.category;
    if (!subCategoryList) return;
    InsiderTracker.sendEvent(InsiderStringKey.categoryPage, {
      category_name,
      category_id,
      subcategory_name: joined(subCategoryList.map(({ name }) => name)),
      subcategory_id: joined(subCategoryList.map(({ categoryCode }) => categoryCode)),
    });
    InsiderTracker.visitListingPage([category_name]);
    InsiderTracker.sendEvent(InsiderStringKey.listingPageViewed, { taxonomy: category_name });
  }

  _subCategoryOnPressWithIndex = (position: number): void => {
    const { subCategoryList, name } = this.category;
    const pressed = subCategoryList?.[position];
    if (!pressed) return;
    NavigationService.navigate('CategoryDetailPage', {
      selectedSubCategory: pressed,
      subCategoryLv2: subCategoryList,
      awooSearchCategory: [name, pressed.name].join('||'),
    });
  };

  _subCategoryOnPressWithCode = (code: string, viewAll?: boolean): void =>
    openSubCategory(code, this.category, viewAll);

  override render() {
    const { category } = this;
    const { isShowSubHeader } = this.state;
    const categories = (category.subCategoryList ?? []).map(({ categoryCode, name = '' }) => ({
      key: categoryCode,
      title: name,
    }));
    return (
      <CategoryFrame
        title={category.name}
        categories={categories}
        isGridOpen={isShowSubHeader}
        onToggleGrid={() => this.setState({ isShowSubHeader: !isShowSubHeader })}
        onPressCategory={this._subCategoryOnPressWithIndex}
      >
        <LandingPage
          key={category.categoryCode}
          navigation={this.props.navigation}
          code={category.categoryCode}
          landingPageType={LandingPageType.Category}
          showAppBar={false}
          subCategory={category}
          subCategoryOnPressWithCode={this._subCategoryOnPressWithCode}
        />
      </CategoryFrame>
    );
  }
}
