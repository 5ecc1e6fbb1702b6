import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { UxcamEvents } from '@/analytics/uxcam-events';
import { Impressions } from '@/flows/recommended-products';
import type { CategoryRecord } from '@/records/catalogue';
import { MemberSession } from '@/session/member-session';
import { CategoryActions } from '@/store/category/actions';
import { dispatch } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { useAppSelector } from '@/store/use-app-selector';
import { useOnFocus } from '@/ui/layout/use-on-focus';
import { Colors } from '@/ui/tokens/design-tokens';
import { isBuyItAgain } from './buy-it-again';
import { CategoryPanel, PanelPlaceholder } from './CategoryPanel';
import { CategoryRail } from './CategoryRail';

const hasBoughtBefore = ({ category }: RootState): boolean =>
  MemberSession.isLogin() && Boolean(category.buyItAgainList?.pagination?.totalResults);

function loadBought(): void {
  if (MemberSession.isLogin()) dispatch(CategoryActions.getBuyItAgain());
}

function reportVisit(category?: CategoryRecord): void {
  if (!category) return;
  const { categoryCode: category_id, name: category_name } = category;
  FaEventLog.sendCategoryProductItemEventLog(category);
  InsiderTracker.sendEvent(InsiderStringKey.categoryVisited, { category_id, category_name });
}

/** Loads the content pages of all categories. Returns whether they have loaded, or failed to. */
function useContentPages(): boolean {
  const [hasEnded, setEnded] = useState(false);
  useEffect(() => {
    const onEnd = () => setEnded(true);
    dispatch(CategoryActions.getCmsContentPages({ pageType: 'ContentPage' }, onEnd, onEnd));
  }, []);
  return hasEnded;
}

/** The main categories, and beside them what the selected one has to offer. */
export function CategoryPage() {
  const tree = useAppSelector(({ category }) => category.categoryList) ?? [];
  const hasBought = useAppSelector(hasBoughtBefore);
  const [chosenCode, setChosenCode] = useState<string>();
  const [impressions] = useState(() => new Impressions());
  const hasPages = useContentPages();

  const shown = tree.filter((category) => hasBought || !isBuyItAgain(category));
  // Without a choice, or when the member's own entry is hidden after a sign-out, the shop's first category is selected.
  // Not the own entry, even if it is the first: it appears late, and would replace what the member is looking at.
  const selected =
    shown.find(({ categoryCode }) => categoryCode === chosenCode) ?? shown.find((category) => !isBuyItAgain(category));

  const reportOpening = useEffectEvent(() => reportVisit(selected));
  useEffect(() => {
    reportOpening();
    // So that links to categories need not load the tree.
    dispatch(CategoryActions.updateNormalData({ categoryInited: true }));
    return () => dispatch(CategoryActions.updateNormalData({ categoryInited: false }));
  }, []);
  useOnFocus(loadBought);

  function select(category: CategoryRecord) {
    if (category === selected) return;
    if (category.name) {
      InsiderTracker.setmostVisitCategoryCustomAttribute(category.name);
      UxcamEvents.viewCategoryEvent(category.name);
    }
    reportVisit(category);
    setChosenCode(category.categoryCode);
  }

  return (
    <View style={styles.page}>
      <CategoryRail categories={shown} selected={selected} onSelect={select} />
      <View style={styles.panel}>
        {selected ? (
          <CategoryPanel
            key={selected.categoryCode}
            category={selected}
            hasPages={hasPages}
            impressions={impressions}
          />
        ) : (
          <PanelPlaceholder />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', backgroundColor: Colors.whiteSeven },
  panel: { flex: 1, minWidth: 0 },
});
