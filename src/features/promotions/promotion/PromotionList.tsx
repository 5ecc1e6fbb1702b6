import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { PageComponentVO } from '@/records/page-component';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { LoadedList } from '../LoadedList';
import { PromotionPicture } from './PromotionPicture';
import { fetchPromotions, type PromotionKind, promotionKinds } from './promotion-pages';

const PromotionCard = ({ promotion, onPress }: { promotion: PageComponentVO; onPress: () => void }) => (
  <CustomTouchableOpacity role="link" aria-label={promotion.title} onPress={onPress} style={styles.card}>
    <PromotionPicture image={promotion.image} />
    <CustomText variant="bodyStrong" style={[styles.title, { color: promotion.titleColor || Palette.text }]}>
      {promotion.title}
    </CustomText>
    <AppImage source={Images.icon_arrow_gray()} style={styles.arrow} />
  </CustomTouchableOpacity>
);

function PromotionList({ kind, testID }: { kind: PromotionKind; testID?: string }) {
  const load = useLoad(() => fetchPromotions(kind));
  const paddingBottom = Spacing.base + useBottomInset();
  return (
    <ScrollView testID={testID} contentContainerStyle={[styles.list, { paddingBottom }]}>
      <LoadedList load={load} placeholder={<SkeletonBanner />} empty={{ text: I18n.translate('promotion_main_empty') }}>
        {(promotions) =>
          promotions.map((data, index) => (
            <PromotionCard
              key={data.id ?? index}
              promotion={data}
              onPress={() => NavigationService.navigate(promotionKinds[kind].detail, { data })}
            />
          ))
        }
      </LoadedList>
    </ScrollView>
  );
}

export const HotPromotion = () => <PromotionList kind="HotPromotion" testID={TestIds.viewHotBanner} />;
export const MemberPromotion = () => <PromotionList kind="MemberPromotion" />;

const styles = StyleSheet.create({
  list: {
    flexGrow: 1,
    padding: Spacing.base,
    gap: Spacing.base,
  },
  card: { overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Palette.surface },
  title: { padding: Spacing.base, paddingRight: Spacing.touch },
  arrow: { position: 'absolute', right: Spacing.base, bottom: 18, width: 16, height: 16 },
});
