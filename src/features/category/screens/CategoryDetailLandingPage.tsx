import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { joined } from '@/analytics/event-items';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { LandingPage } from '@/features/content';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import type { CategoryRecord } from '@/records/catalogue';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { CategoryDetailHeader } from '../details/CategoryDetailHeader';
import { CategoryTopBar } from '../details/CategoryTopBar';
import { openSubCategory } from '../details/open-sub-category';
import { TabGrid } from '../details/TabGrid';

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
    const tabs = (category.subCategoryList ?? []).map(({ categoryCode, name = '' }) => ({
      key: categoryCode,
      title: name,
    }));
    return (
      <View style={styles.page}>
        <CategoryTopBar title={category.name} />
        <View style={styles.body}>
          {tabs.length > 0 && (
            <CategoryDetailHeader
              headerData={tabs}
              onTabBtnClick={this._subCategoryOnPressWithIndex}
              isShowSubHeader={isShowSubHeader}
              onMoreBtnClick={() => this.setState({ isShowSubHeader: !isShowSubHeader })}
            />
          )}
          <View style={styles.panel}>
            <LandingPage
              key={category.categoryCode}
              navigation={this.props.navigation}
              code={category.categoryCode}
              landingPageType={LandingPageType.Category}
              showAppBar={false}
              subCategory={category}
              subCategoryOnPressWithCode={this._subCategoryOnPressWithCode}
            />
          </View>
          {isShowSubHeader && <TabGrid tabs={tabs} onPress={this._subCategoryOnPressWithIndex} />}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black },
  body: { flex: 1 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: Spacing.rounded.base,
    borderTopRightRadius: Spacing.rounded.base,
    backgroundColor: Colors.white,
  },
});
