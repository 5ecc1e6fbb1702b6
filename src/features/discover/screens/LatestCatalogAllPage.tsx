import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { PAGE_RATIO } from '../catalogue/catalogue-rules';

/** All pages of a catalogue in small. A press on one returns to the reader at that page. */
export default function LatestCatalogAllPage({ route, navigation }: ScreenProps<'LatestCatalogAllPage'>) {
  const { currentEntry, callback } = route.params;
  const pages = currentEntry.subpage;

  function choose(page: number) {
    if (!navigation.isFocused()) return;
    navigation.goBack();
    callback(page);
  }
  return (
    <Screen title={I18n.translate('latestCatalog_title_allPages')} ground="page" contentStyle={styles.grid}>
      {pages.map(({ uid, contentMedia }, at) => (
        <CustomTouchableOpacity
          key={uid}
          aria-label={I18n.translate('controls_pager_page', { R1: at + 1, R2: pages.length })}
          onPress={() => choose(at)}
          style={styles.cell}
        >
          <AppImage source={{ uri: cmsImageAddress(contentMedia?.url) }} resizeMode="contain" style={styles.page} />
          <CustomText variant="caption" color="textSecondary" style={styles.number}>
            {at + 1}
          </CustomText>
        </CustomTouchableOpacity>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', padding: Spacing.smaller },
  cell: { width: '33.33%', gap: Spacing.smallest, padding: Spacing.smaller },
  page: { aspectRatio: PAGE_RATIO, borderRadius: Spacing.smallest, backgroundColor: Palette.surface },
  number: { textAlign: 'center' },
});
