import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { CmsComponent } from '@/records/cms';
import { splitIds } from '@/rules/content/landing-component-ids';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { BannerStyles } from '../banner-styles';
import { type BlockProps, findComponents } from '../page-context';
import { LinkArea } from '../pieces/LinkArea';
import { CategoryBlogView } from './CategoryBlogView';

export function BlogPost_Components({ components, page }: BlockProps) {
  const posts = components.flatMap(({ blogPosts }) => findComponents(page, splitIds(blogPosts)));
  if (posts.length === 0) return null;
  return <CategoryBlogView style={BannerStyles.styles.baseMargin} data={posts} />;
}

const shorten = (title: string) => (title.length < 41 ? title : `${title.slice(0, 37)}...`);

function EventRow({ event }: { event: CmsComponent }) {
  const uri = cmsImageAddress(event.summaryMedia?.url);
  const body = [event.summary, event.remark].filter(Boolean).join('\n');
  return (
    <View style={[BannerStyles.styles.baseMargin, styles.row]}>
      <AppImage source={uri ? { uri } : Images.icon_default_square()} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        {event.title && <CustomText style={styles.title}>{shorten(event.title)}</CustomText>}
        {event.datePost && <CustomText style={styles.date}>{event.datePost}</CustomText>}
        {body !== '' && <CustomText style={styles.body}>{body}</CustomText>}
        <LinkArea link={event.url || event.urlLink} hitSlop={10} style={styles.button}>
          <CustomText style={styles.buttonText}>{I18n.translate('storeServiceLanding_label_findStore')}</CustomText>
        </LinkArea>
      </View>
    </View>
  );
}

/** Events in the stores. The list may contain only a part of their uids. */
export function Events_Components({ components: [container], page }: BlockProps) {
  const { components = [] } = page;
  const ids = splitIds(container?.events).filter(Boolean);
  const events = ids.flatMap((id) => components.filter(({ uid }) => uid?.includes(id)));
  if (events.length === 0) return null;
  return (
    <View>
      <SectionHeading
        title={I18n.translate('storeServiceLanding_label_promotionEvents')}
        style={BannerStyles.styles.baseMargin}
      />
      <View style={[BannerStyles.styles.baseShadow, styles.card]}>
        {events.map((event, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an event may be listed twice
          <View key={at}>
            {at > 0 && <View style={styles.separator} />}
            <EventRow event={event} />
          </View>
        ))}
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
const { font12 } = Typography.zeplin;
const styles = StyleSheet.create({
  card: {
    marginTop: zeplinSize(10),
    paddingVertical: zeplinSize(4),
    borderRadius: Spacing.rounded.base,
    backgroundColor: Colors.whiteSeven,
  },
  separator: { height: zeplinSize(6), backgroundColor: Colors.veryLightPinkThree30 },
  row: { flexDirection: 'row', paddingVertical: zeplinSize(10) },
  picture: { width: zeplinSize(90), height: zeplinSize(90), borderRadius: Spacing.rounded.tiny },
  texts: { flex: 1, marginLeft: zeplinSize(10) },
  title: {
    marginBottom: zeplinSize(5),
    fontSize: font12,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.black,
  },
  date: { marginBottom: zeplinSize(10), fontSize: font12, color: Colors.purpleBlue },
  body: { fontSize: font12, color: Colors.black },
  button: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: zeplinSize(24),
    marginTop: zeplinSize(10),
    paddingHorizontal: zeplinSize(10),
    borderRadius: Spacing.rounded.tiny,
    backgroundColor: Colors.black,
  },
  buttonText: { fontSize: font12, textAlign: 'center', color: Colors.white },
});
