import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { DateUtils } from '@/basics/date-utils';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { CmsLangHelper } from '@/rules/content/cms-lang-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Countdown } from '@/ui/countdown/Countdown';
import { Pager } from '@/ui/layout/Pager';
import { AppImage } from '@/ui/media/AppImage';
import { useCanAnimate } from '@/ui/media/use-can-animate';
import { SteadyPlace } from '@/ui/states/SteadyPlace';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { HomeModule } from '../layout/HomeModule';
import type { HomeModuleProps } from '../layout/module-props';
import { MainBanners } from '../start/main-banners';
import { type BannerItem, type BannerSettings, bannerLabel, isOpen, SLIDE_BANNER_SET } from './banners/banner-item';
import { HeroBannerItem } from './banners/hero-banner-item';
import { pressBanner } from './banners/press-banner';

interface Props extends HomeModuleProps<BannerSettings> {
  onLayout?: (event: LayoutChangeEvent) => void;
}

const SHOWN_FOR = 5000;
const DAY = 24 * 60 * 60 * 1000;

const commerceBanners = (): BannerItem[] =>
  MainBanners.get()
    .filter(({ media }) => media?.url)
    .map((component) => new HeroBannerItem().parseDataFromHYBRIS(component));

/** The remaining time of the offer: in days, and on its last day to the second. */
function TimeLeft({ endDate, now, onEnd }: { endDate: string; now: number; onEnd: () => void }) {
  const end = DateUtils.convertISO8601ToTimestamp(endDate);
  const days = Math.trunc((end - now) / DAY);
  return (
    <View style={styles.timeLeft}>
      {days > 0 ? (
        <CustomText style={styles.days}>{I18n.translate('home_banner_label_daysLeft', { R1: days })}</CustomText>
      ) : (
        <Countdown until={end} onFinish={onEnd} />
      )}
    </View>
  );
}

function LargeBanners({ config, onLayout }: Props) {
  const { itemList = [], height = 172, lang, marginLeftRight = 0, marginUpDown = 0 } = config;
  const [own] = useState(() => (config.enableTMP ? commerceBanners() : []));
  /** Their countdown has reached zero while they were shown. */
  const [ended, setEnded] = useState<BannerItem[]>([]);
  const now = useServerNow();
  const view = useRef<View>(null);
  const isPlaying = useCanAnimate(view);
  const items = [...own, ...itemList.filter((item) => isOpen(item, now) && !ended.includes(item))];
  return (
    <SteadyPlace isEmpty={items.length === 0}>
      <View
        ref={view}
        onLayout={onLayout}
        style={{ marginHorizontal: zeplinSize(marginLeftRight), marginVertical: zeplinSize(marginUpDown) }}
      >
        <Pager interval={isPlaying ? SHOWN_FOR : undefined} dotsStyle={styles.dots} style={styles.pager}>
          {items.map((item, index) => (
            <CustomTouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: a banner may be listed twice
              key={index}
              role="link"
              aria-label={bannerLabel(item, index, items.length, lang)}
              activeOpacity={0.9}
              onPress={() => pressBanner(item, index, config)}
            >
              <AppImage
                source={{ uri: CmsLangHelper.getStringBylang(item.uri, lang) }}
                resizeMode="cover"
                style={{ height: zeplinSize(height) }}
              />
              {item.showCountdown && item.endDate && (
                <TimeLeft endDate={item.endDate} now={now} onEnd={() => setEnded((others) => [...others, item])} />
              )}
            </CustomTouchableOpacity>
          ))}
        </Pager>
      </View>
    </SteadyPlace>
  );
}

/** Banners of the shop's campaigns: large ones to swipe through, or the set of slide banners. */
export default function ImageModule(props: Props) {
  return props.config.tvyComponentId === SLIDE_BANNER_SET ? (
    // Its carousel is heavy, and not needed for the first screen.
    <HomeModule name="ScaleSwiperModule" config={{ ...props.config }} waiting={props.waiting} />
  ) : (
    <LargeBanners {...props} />
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  pager: { overflow: 'hidden', borderRadius: Spacing.rounded.small, backgroundColor: Colors.white },
  dots: { position: 'absolute', bottom: 0, alignSelf: 'center' },
  timeLeft: {
    position: 'absolute',
    top: zeplinSize(10),
    left: zeplinSize(18),
    paddingHorizontal: zeplinSize(6),
    paddingVertical: zeplinSize(2),
    borderRadius: zeplinSize(6),
    backgroundColor: Colors.black,
  },
  days: { fontSize: Typography.zeplin.font11, lineHeight: zeplinSize(16), color: Colors.white },
});
