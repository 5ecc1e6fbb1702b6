import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { Skeleton, SkeletonBox } from '@/ui/states/Skeleton';
import { Spacing } from '@/ui/tokens/design-tokens';
import { CatalogueShelf, coverSize } from '../catalogue/CatalogueShelf';
import { loadCatalogues } from '../catalogue/requests';
import { DiscoverImages } from '../pictures';

/** The shop's digital catalogues. */
export default function LatestCatalogIndex({ navigation }: ScreenProps<'LatestCatalogIndex'>) {
  const load = useLoad(loadCatalogues);
  return (
    <Screen
      title={I18n.translate('latestCatalog_title_latestCatalog')}
      ground="page"
      load={load}
      placeholder={
        <Skeleton style={styles.content}>
          <SkeletonBox width={coverSize.width} height={Spacing.touch} />
          <SkeletonBox {...coverSize} />
        </Skeleton>
      }
      isEmpty={load.data?.length === 0}
      empty={{ picture: DiscoverImages.noCatalogue, text: I18n.translate('latestCatalog_label_empty') }}
      contentStyle={styles.content}
    >
      {(catalogues) => <CatalogueShelf catalogues={catalogues} navigation={navigation} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.large, paddingVertical: Spacing.larger },
});
