import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import type { LanguageMap, LayoutTarget } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { HomeComponentType } from '../layout/home-component-type';
import type { HomeModuleProps, HomeSettings } from '../layout/module-props';

interface PosterItem {
  goods?: { url?: string };
  /** The poster's link, and its content. */
  classify?: LayoutTarget & { title?: string; categoryName?: LanguageMap };
}

interface Settings {
  itemList: PosterItem[];
  itemSpace: number;
  /** The radius of a poster's top corners. */
  radius: number;
  style: StyleProp<ViewStyle>;
}

interface ItemProps extends Pick<HomeSettings, 'lang' | 'onPress'> {
  item: PosterItem;
  index: number;
  radius: number;
  marginLeftRight: number;
  itemSpace: number;
}

function ClassifyItem({ item, index, lang, radius, onPress, marginLeftRight, itemSpace }: ItemProps) {
  const { goods, classify } = item;
  const press = () =>
    onPress?.({
      ...classify,
      componentId: HomeComponentType.PosterModule,
      index,
      eventName: FaEventName.HOME_CATEGORY_BANNER,
    });
  return (
    <CustomTouchableOpacity
      role="link"
      activeOpacity={1}
      onPress={press}
      style={[styles.tile, { marginLeft: index === 0 ? marginLeftRight : itemSpace / 2, marginRight: itemSpace / 2 }]}
    >
      <AppImage
        source={goods?.url ? { uri: goods.url } : Images.icon_default_square()}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={[styles.card, { borderTopLeftRadius: radius, borderTopRightRadius: radius }]} />
      <LinearGradient
        colors={['rgba(93, 210, 204, 1)', 'rgba(128, 153, 235, 1)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.label}
      >
        <CustomText numberOfLines={2} style={styles.name}>
          {CmsLangHelper.getStringBylang(classify?.categoryName, lang) ?? ''}
        </CustomText>
      </LinearGradient>
    </CustomTouchableOpacity>
  );
}

/** A row of posters, each an image above a title. */
export default memo(function ClassifyModule({ config }: HomeModuleProps<Settings>) {
  const { itemList = [], itemSpace = 10, marginLeftRight = 0, marginUpDown = 0, radius = 0, lang, onPress } = config;
  return (
    <SideScroll
      directionalLockEnabled
      style={[styles.row, config.style]}
      contentContainerStyle={{ paddingVertical: 2 * marginUpDown, paddingRight: marginLeftRight - itemSpace / 2 }}
    >
      {itemList.map((item, index) => (
        <ClassifyItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a poster is identified by its position
          key={index}
          {...{ item, index, lang, radius, onPress, marginLeftRight, itemSpace }}
        />
      ))}
    </SideScroll>
  );
});

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  row: { overflow: 'visible' },
  tile: { width: zeplinSize(100), height: zeplinSize(108), alignItems: 'center' },
  picture: { zIndex: 1, width: zeplinSize(70), height: zeplinSize(70) },
  card: {
    width: zeplinSize(100),
    height: zeplinSize(55),
    marginTop: zeplinSize(-25),
    borderWidth: 0.5,
    borderColor: Colors.lineGrey,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(12, 51, 58, 0.12)',
  },
  label: {
    position: 'absolute',
    zIndex: 1,
    bottom: 0,
    width: zeplinSize(100),
    height: zeplinSize(50),
    justifyContent: 'center',
    paddingHorizontal: zeplinSize(6),
    borderRadius: 10,
  },
  name: {
    fontSize: Typography.zeplin.font14,
    fontFamily: Typography.fontFamily.bold,
    textAlign: 'center',
    color: Colors.white,
  },
});
