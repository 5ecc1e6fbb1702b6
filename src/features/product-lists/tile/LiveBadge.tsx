import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { DeepLink } from '@/navigation/deep-link';
import type { ProductWsDTO } from '@/records/product';
import { formatCount } from '@/rules/product/currency';
import { ProductUtils } from '@/rules/product/product-utils';
import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import { LiveStreamActions } from '@/store/live-stream/actions';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { useItemState } from './use-item-state';

interface Live {
  viewCount: string;
  isViewsHidden: boolean;
  vidId?: string;
}
const notLive: Live = { viewCount: '', isViewsHidden: false };

const hasLiveStreams = () => Boolean(BuConfigFlags._getBuConfigList().LIVESTREAM?.LIVESTREAM_DOMAIN);

const watch = (id: string) =>
  DeepLink.receive(DeepLink.combineToDeeplink({ bu: currentStore.region() ?? '', path: 'LIVESTREAM', id }));

/** The live stream that sells the product, if any. A press opens it. */
export function LiveBadge({ product }: { product: ProductWsDTO }) {
  const itemId = ProductUtils.getProductVariantCode(product);
  const [{ vidId, viewCount, isViewsHidden }, setLive] = useItemState<Live>(itemId, notLive);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once a product
  useEffect(() => {
    if (!itemId || !hasLiveStreams()) return;
    let isWanted = true;
    ask((done, failed) => LiveStreamActions.checkLiveByItem({ item_id: itemId }, done, failed))
      .then((answer) => ({
        viewCount: formatCount(answer?.vid_views ?? ''),
        isViewsHidden: Boolean(answer?.status),
        vidId: answer?.vid_id,
      }))
      .catch(() => notLive)
      .then((live) => isWanted && setLive(live));
    return () => {
      isWanted = false;
    };
  }, [itemId]);
  if (!vidId) return null;
  return (
    <CustomTouchableOpacity role="link" onPress={() => watch(vidId)} style={styles.badge}>
      <AppImage source={Images.ic_video()} resizeMode="contain" style={styles.sign} />
      <CustomText variant="tag" color="textOnDark">
        {I18n.translate('live_stream_live')}
      </CustomText>
      {!isViewsHidden && viewCount !== '' && (
        <CustomText variant="tag" color="textOnDark">
          {viewCount}
        </CustomText>
      )}
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  badge: {
    minWidth: zeplinSize(50),
    minHeight: zeplinSize(54),
    marginTop: 10,
    marginRight: Spacing.smaller,
    padding: Spacing.smallest,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Palette.error,
  },
  sign: { width: 18, height: 18 },
});
