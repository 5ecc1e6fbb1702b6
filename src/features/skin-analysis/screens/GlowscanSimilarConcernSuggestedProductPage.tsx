import { StyleSheet, View } from 'react-native';
import { wordSeparator } from '@/config/language/punctuation';
import { Product } from '@/features/product-lists';
import type { ScreenProps } from '@/navigation/routes';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonTiles } from '@/ui/states/Skeleton';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { shareAction } from '../result/share-action';
import { TopGradient } from '../result/TopGradient';
import { concernMessage, concernName, similarText } from '../similar/concern-words';
import { PodiumCard } from '../similar/PodiumCard';
import { loadRanking } from '../similar/ranking';

type Props = ScreenProps<'GlowscanSimilarConcernSuggestedProductPage'>;

/** What members with the same concern buy most. */
export default function GlowscanSimilarConcernSuggestedProductPage({ route }: Props) {
  const { object: concern, concernTypeItem, count, type } = route.params;
  const load = useLoad(() => loadRanking(concernTypeItem.concern_type_id), concernTypeItem.concern_type_id);
  return (
    <Screen
      title={concernName(concern)}
      actions={[shareAction('BEAUTY_PROFILE')]}
      load={load}
      placeholder={<SkeletonTiles />}
      ground="page"
      isPadded
    >
      {({ podium: [first, second, third], others }) => (
        <>
          <TopGradient />
          <View style={styles.intro}>
            {!!concern.image && <AppImage source={{ uri: concern.image }} style={styles.icon} />}
            <CustomText variant="body" color="textSecondary" style={styles.centred}>
              {concernMessage(concern)}
            </CustomText>
            <CustomText role="heading" variant="title" style={styles.centred}>
              <CustomText variant="display">{count}</CustomText>
              {` ${similarText('PEOPLE_BUY')}${wordSeparator()}`}
              <CustomText variant="title" color="accent">
                {type}
              </CustomText>
            </CustomText>
          </View>
          <View style={styles.row}>
            <PodiumCard product={first} rank={1} />
          </View>
          <View style={styles.row}>
            <PodiumCard product={second} rank={2} />
            <PodiumCard product={third} rank={3} />
          </View>
          {others.length > 0 && <SectionHeading title={similarText('OTHER_REDCOMMENDATIONS')} />}
          <View style={styles.grid}>
            {others.map((product, index) => (
              <View key={product.code} style={styles.cell}>
                <Product productData={product} index={index} isRowMode={false} />
              </View>
            ))}
          </View>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  intro: { alignItems: 'center', gap: Spacing.smaller },
  icon: { width: 56, height: 56 },
  centred: { textAlign: 'center' },
  row: { flexDirection: 'row', gap: Spacing.base },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -Spacing.smallest },
  cell: { width: '50%', padding: Spacing.smallest },
});
