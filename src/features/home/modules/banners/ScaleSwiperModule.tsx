import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { CardStack } from '@/ui/layout/CardStack';
import { AppImage } from '@/ui/media/AppImage';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import { HomeComponentType } from '../../layout/home-component-type';
import type { HomeModuleProps } from '../../layout/module-props';
import { type BannerItem, type BannerSettings, bannerLabel, SLIDE_BANNER_SET } from './banner-item';

/** Banners as a stack of cards to swipe through, with a count. */
export default function ScaleSwiperModule({ config }: HomeModuleProps<BannerSettings>) {
  const { itemList = [], tvyComponentId, height = 110, marginLeftRight = 0, marginUpDown = 0, lang, onPress } = config;
  const [page, setPage] = useState(1);
  const isDated = tvyComponentId === SLIDE_BANNER_SET;
  const items = itemList.filter((item) => !isDated || CmsLangHelper.checkInDateRange(item.startDate, item.endDate));
  if (items.length === 0) return null;

  const press = ({ targetConfig }: BannerItem, index: number) => {
    onPress?.({ componentId: HomeComponentType.ImageModule_Mode_2, ...targetConfig, index });
    FaEventLog.sendHomeScaleSwiperModuleEventLog(targetConfig);
  };
  const cardWidth = Theme.deviceWidth * 0.65 - 2 * marginUpDown;
  return (
    <View
      {...TestIds.testID(TestIds.homePageBanner)}
      style={{ marginVertical: zeplinSize(marginUpDown), paddingLeft: zeplinSize(marginLeftRight) }}
    >
      <CardStack
        items={items}
        cardWidth={cardWidth}
        height={zeplinSize(height)}
        offset={cardWidth * 0.6}
        idleOpacity={0.1}
        onSnap={(index) => setPage(index + 1)}
        renderCard={(item, index) => (
          <CustomTouchableOpacity
            role="link"
            aria-label={bannerLabel(item, index, items.length, lang)}
            activeOpacity={1}
            onPress={() => press(item, index)}
            style={[styles.card, { height: zeplinSize(height) - SHADOW }]}
          >
            <AppImage
              source={{ uri: CmsLangHelper.getStringBylang(item.uri, lang) }}
              resizeMode="contain"
              style={styles.picture}
            />
          </CustomTouchableOpacity>
        )}
      />
      <View style={styles.counter}>
        <CustomText style={styles.count}>{`${Math.min(page, items.length)}/${items.length}`}</CustomText>
      </View>
    </View>
  );
}

const { zeplinSize } = Theme;
/** Space below the cards for their shadow. */
const SHADOW = 6;
const styles = StyleSheet.create({
  card: {
    width: zeplinSize(215),
    maxWidth: '100%',
    borderRadius: zeplinSize(10),
    boxShadow: '0 2px 6px rgba(12, 51, 58, 0.2)',
  },
  picture: { flex: 1, borderRadius: zeplinSize(10) },
  counter: {
    position: 'absolute',
    right: zeplinSize(Platform.OS === 'ios' ? 20 : 25),
    bottom: SHADOW,
    paddingHorizontal: zeplinSize(8),
    borderRadius: zeplinSize(10),
    backgroundColor: Colors.white,
    boxShadow: '0 2px 6px rgba(12, 51, 58, 0.2)',
  },
  count: { fontSize: Typography.zeplin.font12, lineHeight: zeplinSize(18), color: Colors.black },
});
