import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/routes';
import { currentStore, dispatch } from '@/store/current-store';
import { FormActions } from '@/store/form/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { Colors } from '@/ui/tokens/design-tokens';
import { CategoryTabs } from '../details/CategoryTabs';
import { CategoryTopBar } from '../details/CategoryTopBar';

async function reportCampaign(): Promise<void> {
  const advertisingId = await LocalStorage.getItem(StorageKey.CURRENT_ADVERTISING_ID);
  if (!advertisingId) return;
  const region = currentStore.region();
  dispatch(FormActions.submitTrackOmguk({ action: 'productcategory', ex2: 'CategoryName', advertisingId, region }));
}

/** The products of a category, or of a topic that may interest the shopper. */
export default function CategoryDetailPage({ route: { params } }: ScreenProps<'CategoryDetailPage'>) {
  const [keyword, setKeyword] = useState<string>();
  useEffect(() => {
    reportCampaign().catch(() => undefined);
  }, []);
  return (
    <View style={styles.page}>
      <CategoryTopBar title={keyword ?? params.selectedSubCategory?.name ?? params.title} />
      <CategoryTabs
        params={params}
        onKeyword={({ display = '' }) => params.isFromYouMayInterested && setKeyword(display)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.black } });
