import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { htmlToText } from '@/ui/html/html-blocks';
import { SideScroll } from '@/ui/layout/SideScroll';
import { AppImage } from '@/ui/media/AppImage';
import { LoopingView } from '@/ui/media/LoopingView';
import { useCanAnimate } from '@/ui/media/use-can-animate';
import { Images } from '@/ui/pictures/images';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { TextStyles } from '@/ui/tokens/text-styles';
import { type ServiceConfig, textIn } from './home-cards';
import { openBanner } from './open-services';

const BANNER_WIDTH = Theme.zeplinSize(112);

const light = ['#FFFFFF00', '#FFFFFF80', '#FFFFFF00'] as const;
const across = [
  [0, -BANNER_WIDTH],
  [2 / 3, BANNER_WIDTH],
  [1, BANNER_WIDTH],
] as const;
const nudges = [
  [0, 0],
  [0.5, 10],
  [1, 0],
] as const;

/** A light that moves across a banner every second. */
const BannerShine = () => (
  <LoopingView property="translateX" frames={across} duration={1000} style={[StyleSheet.absoluteFill, styles.shine]}>
    <LinearGradient colors={light} start={[0, 0.45]} end={[1, 0.55]} style={StyleSheet.absoluteFill} />
  </LoopingView>
);

interface Props {
  /** Both are HTML. */
  title: string;
  description: string;
  services: readonly ServiceConfig[];
  lang: string | undefined;
  margin: number;
  onOpen: () => void;
}

/** A link to the beauty profile, then a banner for each service. */
export function DefaultBox({ title, description, services, lang, margin, onOpen }: Props) {
  const box = useRef<View>(null);
  const isPlaying = useCanAnimate(box);
  const banners = services.filter(({ uri }) => textIn(uri, lang));
  return (
    <View ref={box} collapsable={false}>
      <SideScroll decelerationRate="fast" contentContainerStyle={[styles.strip, { paddingHorizontal: margin }]}>
        <CustomTouchableOpacity aria-label={htmlToText(title)} onPress={onOpen} style={[styles.card, styles.profile]}>
          <LinearGradient colors={['#E6DDFB', '#C9F1EE']} start={[0, 0]} end={[1, 1]} style={StyleSheet.absoluteFill} />
          <HtmlContentView source={title} textStyle={[TextStyles.title, styles.ink]} />
          <LoopingView property="translateX" frames={nudges} duration={1000} isOn={isPlaying} style={styles.onward}>
            <AppImage
              source={Images.beautyProfile_homepage_buttonBigArrow()}
              tintColor={Palette.textOnDark}
              style={styles.arrow}
            />
          </LoopingView>
          <HtmlContentView source={description} textStyle={[TextStyles.caption, styles.ink]} />
        </CustomTouchableOpacity>
        {banners.map(({ id, uri, btnText }) => (
          <CustomTouchableOpacity
            key={id}
            aria-label={htmlToText(textIn(btnText, lang))}
            onPress={() => openBanner(id)}
            style={[styles.card, styles.banner]}
          >
            <AppImage source={{ uri: textIn(uri, lang) }} style={StyleSheet.absoluteFill} />
            {isPlaying && <BannerShine />}
            <HtmlContentView source={textIn(btnText, lang)} textStyle={[TextStyles.captionStrong, styles.caption]} />
          </CustomTouchableOpacity>
        ))}
      </SideScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  shine: { pointerEvents: 'none' },
  strip: { gap: Spacing.smaller },
  card: { minHeight: Theme.zeplinSize(156), overflow: 'hidden', borderRadius: Spacing.rounded.base },
  profile: {
    width: Theme.zeplinSize(184),
    padding: Spacing.small,
    gap: Spacing.smallest,
    justifyContent: 'space-between',
  },
  ink: { color: Palette.text },
  onward: { alignSelf: 'flex-start', padding: Spacing.smaller, borderRadius: 16, backgroundColor: Palette.action },
  arrow: { width: 16, height: 16 },
  banner: { width: BANNER_WIDTH, padding: Spacing.smaller, justifyContent: 'flex-end' },
  caption: { color: Palette.text, textAlign: 'center' },
});
