import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/svg';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import type { Drawing } from '@/ui/pictures/drawing';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { BeautyProfileService } from '../service/beauty-profile-service';
import { gradientOf, paletteOf, seasonText } from './season';

const BAR = 12;
const PICTURE = Theme.zeplinSize(132);
const WHEEL = Theme.zeplinSize(232);

function Underline({ season }: { season: string }) {
  const id = useId().replace(/\W/g, '');
  const [start, end] = gradientOf(season);
  return (
    <View style={{ height: BAR }}>
      <Svg width="100%" height={BAR} style={StyleSheet.flatten(styles.bar)}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor={start} />
            <Stop offset="1" stopColor={end} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height={BAR} rx={BAR / 2} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/** The season's colours, fanned out like the swatches of a colour consultant. */
function wheel(colours: string[]): Drawing {
  const petal = { x: 88, y: 2, width: 24, height: 60, rx: 12 };
  return {
    width: 200,
    height: 200,
    shapes: colours.map((fill, at) => [
      'rect',
      { ...petal, fill: fill || 'none', transform: `rotate(${(at * 360) / colours.length} 100 100)` },
    ]),
  };
}

/** Which season the shopper is. */
export function SeasonSection({ season }: { season: string }) {
  const uri = seasonText(season, 'YOUR_SEASONAL_IMAGE');
  const language = useAppSelector((state) => state.store.language);
  // The text's margin, not the underline's: a phone would make the text as low as the box around both.
  const marginBottom = BeautyProfileService.getSeasonalTitleUnderlineTopMargin(language ?? '');
  return (
    <View style={styles.section}>
      <View style={styles.title}>
        <CustomText variant="bodyLarge" color="textSecondary">
          {seasonText(season, 'YOUR_DEFINITELY')}
        </CustomText>
        <View style={styles.nameBox}>
          <CustomText
            role="heading"
            variant="display"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.name, { marginBottom }]}
          >
            {seasonText(season, 'YOUR_SEASONAL')}
          </CustomText>
          <Underline season={season} />
        </View>
      </View>
      <View style={styles.wheel}>
        <AppImage source={wheel(paletteOf(season))} style={StyleSheet.absoluteFill} />
        <View style={styles.hub}>
          {!!uri && <AppImage source={{ uri }} resizeMode="contain" style={styles.picture} />}
        </View>
      </View>
      <CustomText variant="bodyLarge" style={styles.description}>
        {seasonText(season, 'DESC')}
      </CustomText>
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  section: {
    alignItems: 'center',
    gap: Spacing.larger,
    padding: Spacing.larger,
    borderBottomLeftRadius: Spacing.rounded.large,
    borderBottomRightRadius: Spacing.rounded.large,
    backgroundColor: Palette.surface,
  },
  title: { alignSelf: 'stretch', alignItems: 'center' },
  nameBox: { maxWidth: '100%' },
  name: { zIndex: 1, paddingHorizontal: Spacing.smaller, paddingBottom: Spacing.smallest },
  bar: { position: 'absolute', opacity: 0.7 },
  wheel: { ...centred, width: WHEEL, height: WHEEL },
  hub: {
    ...centred,
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    backgroundColor: Palette.surface,
    boxShadow: '0 2px 12px rgba(12, 51, 58, 0.18)',
  },
  picture: { width: '72%', height: '72%' },
  description: { textAlign: 'center' },
});
