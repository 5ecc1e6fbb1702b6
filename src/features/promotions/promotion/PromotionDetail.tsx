import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { Routes } from '@/navigation/routes';
import type { PageComponentVO } from '@/records/page-component';
import { Screen } from '@/ui/layout/Screen';
import { useLoad } from '@/ui/states/page-load';
import { SkeletonBanner } from '@/ui/states/Skeleton';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { shareAction } from '../share-action';
import { PromotionPicture } from './PromotionPicture';
import { findPromotion, type PromotionKind } from './promotion-pages';

/** One hot or member promotion: the record from its list, or the one with a link's id. */
export function PromotionDetail({ kind, data, id }: { kind: PromotionKind } & Routes['HotPromotionDetail']) {
  const wanted = data ? undefined : id;
  const load = useLoad<PageComponentVO | undefined>(
    async () => (wanted === undefined ? {} : findPromotion(kind, wanted)),
    wanted,
  );
  const promotion = data ?? load.data;
  // Links outlive promotions.
  const isGone = !promotion && load.status === 'ready';
  useEffect(() => {
    if (isGone) Dialogs.showApiError(null, { onOneBtnPress: NavigationService.goBack });
  }, [isGone]);
  const { image, title, titleColor, subTitle, subTitleColor, landingTarget } = promotion ?? {};
  const link = BuConfigFlags.getMShareDomain(BuConfigFlags.mShareHotPromotionDetail, String(promotion?.id ?? ''));
  return (
    <Screen
      title={I18n.translate('promotion_main_title')}
      testID="promotion-detail"
      showBag
      actions={promotion && [shareAction(link)]}
      load={data ? undefined : load}
      placeholder={<SkeletonBanner style={styles.placeholder} />}
      isEmpty={isGone}
      isPadded
      button={
        !!landingTarget && {
          label: 'Shop Now',
          onPress: () => DeepLink.follow(landingTarget),
        }
      }
    >
      <PromotionPicture image={image} style={styles.picture} />
      <View testID={TestIds.viewPromotionContent} style={styles.texts}>
        {!!title && (
          <CustomText role="heading" variant="title" style={{ color: titleColor || Palette.text }}>
            {title}
          </CustomText>
        )}
        <CustomText variant="body" style={{ color: subTitleColor || Palette.text }}>
          {subTitle}
        </CustomText>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  placeholder: { padding: Spacing.base },
  picture: { borderRadius: Spacing.rounded.small },
  texts: { gap: Spacing.small },
});
