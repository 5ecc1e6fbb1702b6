import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { PdpActions } from '@/store/pdp/actions';
import { AppImage } from '@/ui/AppImage';
import { CustomText } from '@/ui/CustomText';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Spacing, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { PictureStrip } from './recommended/PictureStrip';
import { useRecommended } from './recommended/recommended-products';

/** Products picked by what the member has looked at. */
export default function InspiredByYourBrowsingModule() {
  const memberNumber = MemberSession.isLogin() && MemberSession.getMemberNumber();
  const found = useRecommended(
    memberNumber ? (use) => PdpActions.postInspiredByBrowsing({ memberNumber }, use) : undefined,
  );
  if (found.products.length === 0) return null;
  const title = I18n.translate('home_inspired_title');
  return (
    <View style={styles.module}>
      <View style={styles.heading}>
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        <CustomTouchableOpacity
          role="link"
          aria-label={`${I18n.translate('discover_view_all')}, ${title}`}
          hitSlop={10}
          onPress={() => NavigationService.push('GeneralProductListPage', { fullQuery: found.query, title })}
          style={styles.all}
        >
          <CustomText style={styles.allText}>{I18n.translate('discover_view_all')}</CustomText>
          <AppImage source={Images.icon_arrow_right_small()} style={styles.arrow} />
        </CustomTouchableOpacity>
      </View>
      <PictureStrip {...found} gap={zeplinSize(30)} style={styles.strip} />
    </View>
  );
}

const { zeplinSize } = Theme;
const { font12, font16 } = Typography.zeplin;
const styles = StyleSheet.create({
  module: { paddingVertical: zeplinSize(10) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zeplinSize(12),
    marginHorizontal: Spacing.base,
    marginBottom: zeplinSize(10),
  },
  title: { flex: 1, fontSize: font16, fontFamily: Typography.fontFamily.medium },
  all: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(2) },
  allText: { fontSize: font12, color: Colors.purpleBlue },
  arrow: { width: zeplinSize(12), height: zeplinSize(12) },
  strip: { paddingHorizontal: Spacing.base },
});
