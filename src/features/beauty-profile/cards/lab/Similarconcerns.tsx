import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { asList } from '@/basics/as-list';
import { wordSeparator } from '@/config/language/punctuation';
import { shownLanguage } from '@/config/language/shown-language';
import { NavigationService } from '@/navigation/navigation-service';
import type { BeautyProfileConcern } from '@/records/beauty-profile';
import type { ConcernLanguage, SimilarConcernRecord } from '@/records/skin-analysis';
import { ask } from '@/store/ask';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { say } from '../../page/catalogue';
import { getColor, type SimilarConcern, similarConcerns } from './similar-concerns';

async function loadRecords(): Promise<SimilarConcernRecord[] | undefined> {
  const club = await ask<{ hashedId?: string } | null>((done, failed) =>
    SkinAnalysisActions.getSubClubResult({}, done, failed),
  );
  if (!club?.hashedId) return undefined;
  const result = await ask<{ concerns?: SimilarConcernRecord[] } | null>((done, failed) =>
    SkinAnalysisActions.getSimilarResult({ xjwthash: club.hashedId }, done, failed),
  );
  return result?.concerns && asList(result.concerns);
}

/** Loads again for every new choice. The earlier records stay until the answer, and when it fails. */
function useRecords(choice: string): SimilarConcernRecord[] {
  const [records, setRecords] = useState<SimilarConcernRecord[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the answer depends on the member's stored choice
  useEffect(() => {
    let isLatest = true;
    loadRecords().then(
      (found) => isLatest && found && setRecords(found),
      () => undefined,
    );
    return () => {
      isLatest = false;
    };
  }, [choice]);
  return records;
}

function concernLanguage(): ConcernLanguage {
  const plain = shownLanguage()?.plain ?? 'en';
  if (plain === 'zh_CN') return 'zh_cn';
  return plain === 'zh_HK' || plain === 'zh_TW' ? 'zh_hk' : plain;
}

type ItemProps = SimilarConcern & { row: number; language: ConcernLanguage };

function SimilarConcernItem({ record, favourite, row, language }: ItemProps) {
  const title = record[`concern_${language}`];
  const type = favourite[`type_${language}`];
  const count = favourite.customer_count;
  function open() {
    FaEventLog.sendFAEventLog('bp_similarconcern_plp', { eventLabel: title });
    const params = { concernTypeItem: favourite, object: record, row, count, type };
    NavigationService.push('GlowscanSimilarConcernSuggestedProductPage', params);
  }
  return (
    <CustomTouchableOpacity role="link" onPress={open} style={styles.row}>
      <View style={[styles.disc, { borderColor: getColor(record) }]}>
        {!!record.image && <AppImage source={{ uri: record.image }} resizeMode="contain" style={styles.picture} />}
      </View>
      <View style={styles.words}>
        <CustomText variant="bodyStrong" style={{ color: getColor(record) }}>
          {title}
        </CustomText>
        <CustomText variant="caption" color="textSecondary">
          {count} {say('GLOWSCAN_SIMILARCONCERNS_PEOPLE_BUY')}
          {wordSeparator()}
          {type}
        </CustomText>
      </View>
      <AppImage source={Images.glowscan_SimilarConcernNextImage()} style={styles.arrow} />
    </CustomTouchableOpacity>
  );
}

/** What members with the same concerns buy most. Hidden without an answer. */
export function Similarconcerns({ selectedConcern }: { selectedConcern: BeautyProfileConcern[] }) {
  const records = useRecords(selectedConcern.map(({ id }) => id).join());
  const language = concernLanguage();
  const rows = similarConcerns(selectedConcern, records, language);
  if (!rows.length) return null;
  const [start, end] = [say('BP_SIMILAR_CONCERNS_TITLE'), say('BP_SIMILAR_CONCERNS_TITLE_BOLD')];
  return (
    <View style={styles.list}>
      <View accessible role="heading" aria-label={start + wordSeparator() + end} style={styles.title}>
        <CustomText variant="bodyLarge">{start}</CustomText>
        <View>
          <CustomText variant="heading" numberOfLines={1} adjustsFontSizeToFit>
            {end}
          </CustomText>
          <LinearGradient colors={['#7EE1E1', '#01B0B0']} start={[0, 0]} end={[1, 0]} style={styles.underline} />
        </View>
      </View>
      {rows.map((concern, row) => (
        <SimilarConcernItem key={concern.record.concern_en} {...concern} {...{ row, language }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: Spacing.base, gap: Spacing.small, borderTopWidth: 1, borderTopColor: Palette.divider },
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.smallest },
  underline: { height: 3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  disc: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 24 },
  picture: { width: 38, height: 38 },
  words: { flex: 1 },
  arrow: { width: 18, height: 18 },
});
