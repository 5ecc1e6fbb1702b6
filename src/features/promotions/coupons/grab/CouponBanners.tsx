import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import type { CmsComponent, CmsPage } from '@/records/cms';
import { componentsOf, slotsOf, splitIds } from '@/rules/content/landing-component-ids';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { AppDecorateActions } from '@/store/app-decorate/actions';
import { ask } from '@/store/ask';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Pager } from '@/ui/layout/Pager';
import { AppImage } from '@/ui/media/AppImage';
import { PlainBanner } from '@/ui/media/PlainBanner';
import type { Load } from '@/ui/states/page-load';
import { Spacing } from '@/ui/tokens/design-tokens';
import { STRIP_LENGTH } from './grab-rules';

const PAGE_SIZE = 7;

/** In the editors' order. Only the page itself can fail: banners that do not come are left out. */
export async function fetchBanners(): Promise<CmsComponent[]> {
  const payload = { fields: 'FULL', pageType: 'ContentPage', pageLabelOrId: '/eCoupon' };
  const page = await ask<CmsPage>((done, failed) => AppDecorateActions.getCmsPages(payload, done, failed));
  const ids = splitIds(componentsOf(slotsOf(page).find(({ position }) => position === 'BannerCarousel'))[0]?.banners);
  if (ids.length === 0) return [];
  const answer = await ask<{ component?: CmsComponent[] }>((done, failed) =>
    AppDecorateActions.getCmsComponents('DEFAULT', ids.join(','), done, failed, PAGE_SIZE),
  ).catch(() => undefined);
  return ids.flatMap((id) => answer?.component?.find(({ uid, media }) => uid === id && media?.url) ?? []);
}

/**
 * The campaigns that the editors have put on the page. One whose picture does not load makes room for the next. If the
 * page shows before they have loaded, their place is kept. A failure clears it: its alert covers the page.
 */
export function CouponBanners({ load: { data = [], status } }: { load: Load<CmsComponent[]> }) {
  const [isLate] = useState(status === 'loading');
  const [broken, setBroken] = useState<CmsComponent[]>([]);
  useEffect(() => {
    if (status === 'failed') Dialogs.showApiError();
  }, [status]);

  const banners = data.filter((banner) => !broken.includes(banner)).slice(0, STRIP_LENGTH);
  const keepsPlace = isLate && status !== 'failed';
  if (banners.length === 0 && !keepsPlace) return null;
  return (
    <Pager style={[styles.pager, keepsPlace && banners.length < 2 && styles.withoutDots]}>
      {banners.length === 0 && (
        <View style={styles.page}>
          <PlainBanner title={I18n.translate('promotion_main_tabButton_onlineCoupon')} style={styles.picture} />
        </View>
      )}
      {banners.map((banner) => (
        <CustomTouchableOpacity
          key={banner.uid}
          role="link"
          aria-label={banner.title || banner.name}
          onPress={() => DeepLink.follow(banner.urlLink)}
          style={styles.page}
        >
          <AppImage
            source={{ uri: cmsImageAddress(banner.media?.url) }}
            onError={() => setBroken((others) => [...others, banner])}
            style={styles.picture}
          />
        </CustomTouchableOpacity>
      ))}
    </Pager>
  );
}

const styles = StyleSheet.create({
  pager: { marginTop: Spacing.base },
  // As high as the dots of several banners.
  withoutDots: { paddingBottom: 24 },
  page: { marginHorizontal: Spacing.base },
  picture: { aspectRatio: 2, borderRadius: Spacing.rounded.small },
});
