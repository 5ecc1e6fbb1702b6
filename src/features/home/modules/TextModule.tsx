import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FaEventName } from '@/analytics/fa-event-name';
import type { LanguageMap, LayoutTarget } from '@/records/home-layout';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Colors, TextStyles, Theme } from '@/ui/tokens/design-tokens';
import { HomeComponentType } from '../layout/home-component-type';
import type { HomeModuleProps } from '../layout/module-props';
import { ScrollVertical } from './ScrollVertical';

interface Settings {
  itemList: { text?: LanguageMap; targetConfig?: LayoutTarget }[];
  backgroundColor: string;
  textColor: string;
  iconColor: string;
  arrowIcon: string;
}

/** The shop's announcements, one after the other in one line. A press opens the one that is shown. */
export default function TextModule({ config }: HomeModuleProps<Settings>) {
  const { itemList = [], lang, onPress, marginLeftRight = 0, marginUpDown = 0 } = config;
  const [index, setIndex] = useState(0);
  const press = () =>
    onPress?.({
      ...itemList[index]?.targetConfig,
      componentId: HomeComponentType.TextNavModule,
      index,
      eventName: FaEventName.HOME_TEXT_PROMOTION,
    });

  return (
    <CustomTouchableOpacity
      activeOpacity={1}
      hitSlop={{ top: 7, bottom: 7 }}
      onPress={press}
      style={[
        styles.bar,
        {
          marginHorizontal: zeplinSize(marginLeftRight),
          marginVertical: zeplinSize(marginUpDown),
          backgroundColor: config.backgroundColor || Colors.white,
        },
      ]}
    >
      <AppImage source={Images.icon_announcement()} style={styles.icon} tintColor={config.iconColor || undefined} />
      <View style={styles.divider} />
      <ScrollVertical
        data={itemList.map(({ text }) => CmsLangHelper.getStringBylang(text, lang) ?? '')}
        onChange={setIndex}
        scrollStyle={styles.window}
        textStyle={[styles.text, config.textColor ? { color: config.textColor } : undefined]}
      />
      <AppImage
        source={Images.arrow_right_discover()}
        style={styles.arrow}
        tintColor={config.arrowIcon || Colors.brownishGrey}
      />
    </CustomTouchableOpacity>
  );
}

const { zeplinSize } = Theme;
const { fontSize, lineHeight } = TextStyles.caption;
const styles = StyleSheet.create({
  bar: {
    // Two lines fit.
    height: 2 * lineHeight,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: zeplinSize(10),
    borderRadius: zeplinSize(8),
  },
  icon: { width: 20, height: 20 },
  divider: { width: 1, height: zeplinSize(12), marginHorizontal: zeplinSize(8), backgroundColor: Colors.lineGrey },
  window: { flex: 1, height: '100%' },
  text: { fontSize, lineHeight },
  arrow: { width: zeplinSize(14), height: zeplinSize(14), marginLeft: zeplinSize(6) },
});
