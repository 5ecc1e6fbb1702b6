import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import type { LanguageMap, LayoutTarget } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Pager } from '@/ui/layout/Pager';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { HomeComponentType } from '../layout/home-component-type';
import type { HomeModuleProps } from '../layout/module-props';

interface QuickLink {
  uri?: LanguageMap;
  text?: LanguageMap;
  targetConfig?: LayoutTarget & { label?: string };
}

interface Settings {
  itemList: QuickLink[];
  title: LanguageMap;
  /** 1 shows the title. */
  mode: number;
  backgroundColor: string;
  textColor: string;
  height: number;
}

const PER_PAGE = 5;
const { deviceWidth, zeplinSize } = Theme;

const isTryOn = ({ targetConfig }: QuickLink) => targetConfig?.path === 'TINTLY';

function report({ targetConfig }: QuickLink): void {
  FaEventLog.sendHomePageIconEventLog(targetConfig);
  if (targetConfig?.label === 'Skin Analyzer') {
    FaEventLog.sendModifaceTotalCountFAEvent('Homepage Quicklink');
  } else if (targetConfig?.path === 'GRABCOUPON') {
    FaEventLog.sendFAEventLog('grab_coupon_landing', { eventLabel: 'HomepageIcon' });
  } else if (targetConfig?.path === 'TINTLY') {
    FaEventLog.sendFAEventLog('AR_landing', { eventLabel: 'Homepage' });
    FaEventLog.sendFAEventLog('AR_start');
  }
}

/** Icons that open the app's services, five on a page. */
export default function NavigationModule({ config }: HomeModuleProps<Settings>) {
  const { itemList = [], lang, height = 90, marginLeftRight = 0, marginUpDown = 0, onPress } = config;
  const hasTryOn = ModifaceHelper.isEnableModiface();
  const labelOf = ({ text }: QuickLink) => CmsLangHelper.getStringBylang(text, lang) ?? '';
  const isShown = (link: QuickLink) => hasTryOn || !isTryOn(link);

  const title = config.mode === 1 ? CmsLangHelper.getStringBylang(config.title, lang) : undefined;
  // Long labels run over several lines.
  const growth = 7 * Math.max(0, ...itemList.filter(isShown).map((link) => Math.trunc(labelOf(link).length / 10)));
  const width = Math.trunc((deviceWidth - 2 * marginLeftRight) / PER_PAGE - zeplinSize(4));
  const pages = Array.from({ length: Math.ceil(itemList.length / PER_PAGE) }, (_, page) =>
    itemList.slice(page * PER_PAGE, (page + 1) * PER_PAGE).filter(isShown),
  );
  const press = (link: QuickLink) => {
    const componentId = HomeComponentType.NavigationModule_Mode_1;
    onPress?.({ componentId, ...link.targetConfig, title: labelOf(link) });
    report(link);
  };
  const frame = {
    marginVertical: marginUpDown,
    marginHorizontal: marginLeftRight,
    height: zeplinSize(title ? height + 48 : height) + growth,
  };
  return (
    <View style={[frame, title && styles.card]}>
      {title && (
        <View style={[styles.badge, { backgroundColor: config.backgroundColor || Colors.black }]}>
          <CustomText
            role="heading"
            numberOfLines={1}
            style={[styles.title, { color: config.textColor || Colors.white }]}
          >
            {title}
          </CustomText>
        </View>
      )}
      <Pager dotsStyle={styles.dots} style={styles.pager}>
        {pages.map((links, page) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is identified by its position
            key={page}
            {...TestIds.testID(TestIds.homePagebubble)}
            style={styles.row}
          >
            {links.map((link) => (
              <CustomTouchableOpacity
                key={itemList.indexOf(link)}
                role="link"
                onPress={() => press(link)}
                style={[styles.link, { width }]}
              >
                <AppImage
                  source={{ uri: CmsLangHelper.getStringBylang(link.uri, lang) }}
                  resizeMode="contain"
                  style={styles.icon}
                />
                <CustomText numberOfLines={5} style={styles.label}>
                  {labelOf(link)}
                </CustomText>
              </CustomTouchableOpacity>
            ))}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.16)',
  },
  badge: {
    alignSelf: 'flex-start',
    minWidth: zeplinSize(90),
    maxWidth: '100%',
    marginBottom: zeplinSize(10),
    paddingHorizontal: zeplinSize(12),
    paddingVertical: zeplinSize(6),
    borderTopLeftRadius: Spacing.rounded.small,
    borderBottomRightRadius: Spacing.rounded.small,
  },
  title: { fontSize: Typography.zeplin.font14, fontFamily: Typography.fontFamily.bold },
  pager: { flex: 1 },
  row: { flexDirection: 'row' },
  link: { marginHorizontal: zeplinSize(4) / 2, alignItems: 'center' },
  icon: { width: zeplinSize(48), height: zeplinSize(48) },
  label: { marginTop: Spacing.smallest, fontSize: Typography.zeplin.font12, textAlign: 'center' },
  dots: { position: 'absolute', bottom: 0, alignSelf: 'center', height: zeplinSize(12) },
});
