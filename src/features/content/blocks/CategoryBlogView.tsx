import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';
import { LinkArea } from '../pieces/LinkArea';

function PostCard({ post }: { post: CmsComponent }) {
  const uri = cmsImageAddress(post.media?.url);
  return (
    <LinkArea link={post.urlLink} style={[BannerStyles.styles.baseShadow, styles.card]}>
      <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={3} style={styles.headline}>
          {typeof post.headline === 'string' ? post.headline : ''}
        </CustomText>
        {post.postDate && <CustomText style={[styles.headline, styles.date]}>{formatDate(post.postDate)}</CustomText>}
      </View>
    </LinkArea>
  );
}

interface Props {
  /** Of the title's row. */
  style?: StyleProp<ViewStyle>;
  data?: CmsComponent[];
}

/** Blog posts, as a row of cards under its title. */
export const CategoryBlogView = ({ style, data = [] }: Props) => (
  <View>
    <SectionHeading title={I18n.translate('brandLanding_label_blog')} style={style} />
    <SideScroll contentContainerStyle={styles.cards}>
      {data.map((post, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a post may be listed twice
        <PostCard key={at} post={post} />
      ))}
    </SideScroll>
  </View>
);

const { zeplinSize } = Theme;
const { font13 } = Typography.zeplin;
const corner = Spacing.rounded.base;
const styles = StyleSheet.create({
  cards: { gap: zeplinSize(16), paddingHorizontal: zeplinSize(16), paddingVertical: zeplinSize(10) },
  card: {
    width: zeplinSize(226),
    borderTopLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: Colors.whiteTwo,
    overflow: 'hidden',
  },
  picture: { width: zeplinSize(226), height: zeplinSize(129), backgroundColor: Colors.whiteSeven },
  texts: { gap: zeplinSize(6), paddingHorizontal: zeplinSize(13), paddingVertical: zeplinSize(6) },
  headline: { fontSize: font13, color: Colors.black },
  date: { color: Colors.warmGrey },
});
