import { StyleSheet, View } from 'react-native';
import { HuaweiDevice } from '@/config/huawei-device';
import type { CmsComponent } from '@/records/cms';
import { Divider } from '@/ui/layout/Divider';
import { TestIds } from '@/ui/test-ids';
import { Theme } from '@/ui/tokens/design-tokens';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';
import { BannerStyles } from '../banner-styles';
import { type BlockProps, isTemplate } from '../page-context';
import { nameOf, Picture } from '../pieces/Banner';
import { NewVideoModule } from '../video/NewVideoModule';
import { VideoModule } from '../video/VideoModule';

const { screenWidth } = ScreenDimensions;

/** Phones without Google's services show the player without texts. */
const PlainVideo = ({ video }: { video: CmsComponent }) => (
  <View {...TestIds.testID(TestIds.brandLandingViewBrandStoryVideo)} style={styles.plain}>
    <NewVideoModule video={video} playerHeight={315} />
  </View>
);

export function Video_Components({ components, page }: BlockProps) {
  const videos = components.filter(({ content }) => content);
  const showsTexts = !isTemplate(page, 'brandlanding');
  return videos.map((video, at) => {
    const key = video.uid ?? at;
    if (HuaweiDevice.isHuaweiDevice()) return <PlainVideo key={key} video={video} />;
    return (
      <View key={key} style={styles.parted}>
        <Divider />
        <View style={BannerStyles.styles.baseMargin}>
          <VideoModule
            isFocus={page.isFocus}
            title={showsTexts ? video.title : undefined}
            description={showsTexts ? video.descriptionText : undefined}
            video_url={video.content}
          />
        </View>
      </View>
    );
  });
}

/** Videos and pictures across the whole page, in order. */
export const BrandPromotion_Components = ({ components }: BlockProps) => (
  <View>
    {components.map((component, at) =>
      component.video ? (
        <NewVideoModule key={component.uid ?? at} video={component.video} playerHeight={(screenWidth * 109) / 195} />
      ) : (
        <View key={component.uid ?? at} style={styles.picture}>
          <Picture component={component} aria-label={nameOf(component)} />
        </View>
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  parted: { gap: Theme.zeplinSize(16) },
  plain: { width: screenWidth, padding: 16 },
  picture: { width: '100%', aspectRatio: 195 / 109 },
});
