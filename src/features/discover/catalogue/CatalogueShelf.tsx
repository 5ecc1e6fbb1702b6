import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { useOneRequest } from '@/flows/use-one-request';
import type { ScreenProps } from '@/navigation/routes';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing, Theme } from '@/ui/tokens/design-tokens';
import { type LatestCatalogEntry, PAGE_RATIO } from './catalogue-rules';
import { withPages } from './requests';
import { SortingBottomSheet } from './SortingBottomSheet';

const ARROW_WIDTH = 33;
const coverWidth = Theme.deviceWidth - 2 * ARROW_WIDTH;
export const coverSize = { width: coverWidth, height: coverWidth / PAGE_RATIO };

const arrows = {
  previous: { labelKey: 'latestCatalog_button_previous', icon: Images.icon_big_arrow_left_black },
  next: { labelKey: 'latestCatalog_button_next', icon: Images.icon_big_arrow_right_black },
};

const Arrow = ({ to, disabled, onPress }: { to: keyof typeof arrows; disabled: boolean; onPress: () => void }) => (
  <CustomTouchableOpacity
    aria-label={I18n.translate(arrows[to].labelKey)}
    disabled={disabled}
    onPress={onPress}
    style={[styles.arrow, disabled && styles.off]}
  >
    <AppImage source={arrows[to].icon()} style={styles.icon} />
  </CustomTouchableOpacity>
);

const validityOf = ({ startDate, endDate }: LatestCatalogEntry) =>
  [startDate, endDate].flatMap((date) => (date ? formatDate(date, 'DD/MM/YYYY') : [])).join(' - ');

interface Props {
  /** Not empty. */
  catalogues: LatestCatalogEntry[];
  navigation: ScreenProps<'LatestCatalogIndex'>['navigation'];
}

/** One catalogue at a time: its title, its dates and its cover, which opens it. */
export function CatalogueShelf({ catalogues, navigation }: Props) {
  const [selectedIndex, select] = useState(0);
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const entry = catalogues[selectedIndex] as LatestCatalogEntry;
  const request = useRef<Promise<LatestCatalogEntry>>(undefined);
  // Keyed by the choice, so that late pages of another catalogue never appear behind this cover.
  const pages = useLoad(() => {
    request.current = withPages(entry);
    return request.current;
  }, selectedIndex);

  const once = useOneRequest();
  const open = () =>
    once(
      async () => {
        // The cover may be pressed before its pages have arrived.
        const currentEntry = await request.current;
        if (!currentEntry || !navigation.isFocused()) return;
        const params = { selectLatestCatalogData: catalogues, selectedIndex, currentEntry, currentPage: 0 };
        navigation.navigate('LatestCatalogDetailPage', params);
      },
      // Shown in place of the cover.
      () => undefined,
    );

  return (
    <>
      <CustomTouchableOpacity aria-haspopup="dialog" onPress={() => setIsSheetOpen(true)} style={styles.header}>
        <View style={styles.words}>
          <CustomText variant="title">{entry.title}</CustomText>
          <CustomText variant="caption" color="textMuted">
            {validityOf(entry)}
          </CustomText>
        </View>
        <AppImage source={Images.icon_arrow_down_black()} style={styles.icon} />
      </CustomTouchableOpacity>
      <View style={styles.shelf}>
        <Arrow to="previous" disabled={selectedIndex === 0} onPress={() => select(selectedIndex - 1)} />
        {pages.status === 'failed' ? (
          <View style={[coverSize, styles.failed]}>
            <LoadFailed isFault={pages.isFault} onRetry={pages.reload} />
          </View>
        ) : (
          <CustomTouchableOpacity
            aria-label={I18n.translate('latestCatalog_button_open', { R1: entry.title })}
            onPress={open}
          >
            <AppImage source={{ uri: cmsImageAddress(entry.coverMediaUrl) }} resizeMode="contain" style={coverSize} />
          </CustomTouchableOpacity>
        )}
        <Arrow to="next" disabled={selectedIndex === catalogues.length - 1} onPress={() => select(selectedIndex + 1)} />
      </View>
      <SortingBottomSheet
        isOpen={isSheetOpen}
        sorterData={catalogues}
        selectedIndex={selectedIndex}
        onSortingConfirm={select}
        onStopSort={() => setIsSheetOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  header: { width: coverWidth, flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  words: { flex: 1 },
  shelf: { flexDirection: 'row', alignItems: 'center' },
  failed: { justifyContent: 'center' },
  arrow: { width: ARROW_WIDTH, height: 2 * Spacing.touch, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.25 },
  icon: { width: 22, height: 22 },
});
