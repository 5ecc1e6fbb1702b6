import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import { I18n } from '@/config/language/i18n';
import type { LanguageMap, LayoutTarget } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { HomeComponentType } from '../layout/home-component-type';
import type { HomeModuleProps } from '../layout/module-props';
import { magicSlot } from './magic-slots';

interface MagicItem {
  uri?: LanguageMap;
  /** Shown on the picture in a strip. */
  text?: LanguageMap;
  targetConfig?: LayoutTarget;
}

interface Settings {
  /** The arrangement of the pictures. */
  name: string;
  itemList: MagicItem[];
  height: number;
  itemSpace: number;
  radius: number;
  style: ViewStyle & { shadow?: ViewStyle };
}

type Props = HomeModuleProps<Settings>;

const { deviceWidth, zeplinSize } = Theme;

const captionOf = ({ text }: MagicItem, lang?: string) => CmsLangHelper.getStringBylang(text, lang);

function Picture({
  config,
  item,
  index,
  style,
  children,
}: Props & {
  item: MagicItem;
  index: number;
  style: StyleProp<ViewStyle>;
  children: React.ReactNode;
}) {
  const press = () =>
    config.onPress?.({
      componentId: HomeComponentType.MagicModule_1left2right,
      ...item.targetConfig,
      index,
      eventName: FaEventName.HOME_PROMOTION_BANNER,
    });
  return (
    <CustomTouchableOpacity
      role="link"
      aria-label={
        captionOf(item, config.lang) ||
        I18n.translate('home_banner_label_banner', { R1: index + 1, R2: config.itemList?.length ?? 0 })
      }
      activeOpacity={0.9}
      onPress={press}
      style={style}
    >
      {children}
    </CustomTouchableOpacity>
  );
}

const sourceOf = ({ uri }: MagicItem, lang?: string) => ({ uri: CmsLangHelper.getStringBylang(uri, lang) });

/** Cards in one row, each with a caption. */
function Strip({ config }: Props) {
  const { itemList = [], marginLeftRight = 0, marginUpDown = 10, lang } = config;
  const { shadow, ...style } = config.style ?? {};
  const height = zeplinSize(config.height ?? 0);
  const side = zeplinSize(marginLeftRight);
  const margin = zeplinSize(marginUpDown);
  const size = { width: itemList.length === 1 ? deviceWidth - 2 * side : zeplinSize(165), height };
  return (
    <SideScroll
      style={[shadow, style, styles.strip, { height: height + 2 * margin, marginTop: margin, marginRight: side }]}
    >
      {itemList.map((item, index) => (
        <Picture
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture is identified by its position
          key={index}
          {...{ config, item, index }}
          style={[styles.card, styles.shadow, size, { marginLeft: index === 0 ? side : zeplinSize(10) }]}
        >
          <AppImage source={sourceOf(item, lang)} style={[styles.card, size]} />
          <CustomText numberOfLines={3} style={styles.caption}>
            {captionOf(item, lang) ?? ''}
          </CustomText>
        </Picture>
      ))}
    </SideScroll>
  );
}

/** Pictures of campaigns, side by side in one of several arrangements. */
export default function MagicModule({ config }: Props) {
  const { name = '', itemList = [], itemSpace = 0, marginLeftRight = 0, marginUpDown = 10, radius = 0, lang } = config;
  if (name === '1rowList') return <Strip config={config} />;
  const height = zeplinSize(config.height ?? 0);
  const margins = { marginVertical: zeplinSize(marginUpDown), marginHorizontal: zeplinSize(marginLeftRight) };
  const box = { W: deviceWidth - 2 * margins.marginHorizontal - itemSpace, H: height, s: itemSpace };
  return (
    <View style={[margins, { height }]}>
      {itemList.map((item, index) => (
        <Picture
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture is identified by its position
          key={index}
          {...{ config, item, index }}
          style={[styles.placed, styles.shadow, { borderRadius: radius }, magicSlot(name, index, box)]}
        >
          <AppImage
            source={sourceOf(item, lang)}
            resizeMode="contain"
            style={[styles.picture, { borderRadius: radius }]}
          />
        </Picture>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  picture: { flex: 1 },
  shadow: { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
  strip: { flexGrow: 0 },
  card: { borderRadius: zeplinSize(10) },
  caption: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '50%',
    paddingTop: zeplinSize(10),
    paddingLeft: zeplinSize(10),
    fontSize: Typography.zeplin.font13,
    fontFamily: Typography.fontFamily.medium,
    color: Colors.black,
  },
});
