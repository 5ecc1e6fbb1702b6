import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/i18n';
import type { CmsComponent } from '@/records/cms';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import type { Navigator } from '../page-context';
import { LinkArea } from '../pieces/LinkArea';

function PostCard({ post, navigation }: { post: CmsComponent; navigation?: Navigator }) {
  const uri = cmsImageAddress(post.media?.url);
  return (
    <LinkArea link={post.urlLink} navigation={navigation} style={styles.card}>
      <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={3} style={styles.headline}>
          {typeof post.headline === 'string' ? post.headline : ''}
        </CustomText>
        {post.postDate && (
          <CustomText style={[styles.headline, styles.date]}>
            {DateUtils.convertDateToDDMMMYYYY(post.postDate)}
          </CustomText>
        )}
      </View>
    </LinkArea>
  );
}

interface Props {
  navigation?: Navigator;
  /** Of the title's row. */
  style?: StyleProp<ViewStyle>;
  data?: CmsComponent[];
}

/** Blog posts, as a row of cards under its title. */
export const CategoryBlogView = ({ navigation, style, data }: Props) => (
  <View>
    <View style={[styles.titleRow, style]}>
      <CustomText role="heading" style={styles.title}>
        {I18n.translate('brandLanding_label_blog')}
      </CustomText>
    </View>
    <FlatList
      horizontal
      data={data}
      keyExtractor={(post, at) => `${at}-${post.uid}`}
      renderItem={({ item }) => <PostCard post={item} navigation={navigation} />}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    />
  </View>
);

const { zeplinSize } = Theme;
const { font13, font14 } = Typography.zeplin;
const corner = Spacing.rounded.base;
const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row' },
  title: { flex: 1, fontSize: font14, color: Colors.black },
  cards: { gap: zeplinSize(16), paddingHorizontal: zeplinSize(16), paddingVertical: zeplinSize(10) },
  card: {
    width: zeplinSize(226),
    borderTopLeftRadius: corner,
    borderBottomRightRadius: corner,
    backgroundColor: Colors.whiteTwo,
    boxShadow: '0 2px 4px rgba(22, 20, 42, 0.16)',
    overflow: 'hidden',
  },
  picture: { width: zeplinSize(226), height: zeplinSize(129), backgroundColor: Colors.whiteSeven },
  texts: { gap: zeplinSize(6), paddingHorizontal: zeplinSize(13), paddingVertical: zeplinSize(6) },
  headline: { fontSize: font13, color: Colors.black },
  date: { color: Colors.warmGrey },
});
