import { StyleSheet, View } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { Weather } from '@/records/beauty-profile';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';
import { say } from '../../page/catalogue';
import { Advisor } from './Advisor';
import { isNight, uvCodeOf, wholeNumber } from './tips';

/** Today's weather in the market, and an adviser's tip for it. */
export function BeautyTips({ weather }: { weather: Weather }) {
  const country = useAppSelector(({ store }) => store.baseStores?.country?.name);
  const color = isNight(weather.theme) ? 'textOnDark' : 'text';
  const uvCode = uvCodeOf(weather.uvLabel);
  const uvLabel = MessageCatalogue.getButtonText(uvCode);
  return (
    <>
      <View>
        <CustomText role="heading" variant="title" color={color}>
          {say('BP_BEAUTY_TIPS_TITLE')}
        </CustomText>
        <CustomText variant="body" color={color}>
          {say('BP_BEAUTY_TIPS_SUBTITLE')}
        </CustomText>
      </View>
      <View style={styles.weather}>
        {!!weather.iconLink && (
          <AppImage
            source={{ uri: weather.iconLink }}
            resizeMode="contain"
            tintColor={Palette[color]}
            style={styles.sky}
          />
        )}
        <CustomText variant="bodyLarge" color={color} style={styles.temperature}>
          {wholeNumber(weather.temperature, '°')}
        </CustomText>
        <View style={styles.facts}>
          {!!country && (
            <View style={[styles.line, styles.chip, styles.place]}>
              <AppImage
                source={Images.glowscan_beautyProfil_beautyTipsLocation()}
                tintColor={Palette[color]}
                style={styles.icon}
              />
              <CustomText variant="caption" color={color} style={styles.shrinks}>
                {country}
              </CustomText>
            </View>
          )}
          <View style={[styles.line, styles.wraps]}>
            {!!uvLabel && (
              <View style={[styles.chip, { backgroundColor: say(uvCode, Palette.action) }]}>
                <CustomText variant="captionStrong" color="textOnDark">
                  {uvLabel}
                </CustomText>
              </View>
            )}
            <View style={styles.line}>
              <AppImage
                source={BeautyImages.glowscan_beautyProfile_weather_rain_icon()}
                tintColor={Palette[color]}
                style={styles.icon}
              />
              <CustomText variant="caption" color={color}>
                {wholeNumber(weather.humidity, '%')}
              </CustomText>
            </View>
          </View>
        </View>
      </View>
      <Advisor weather={weather} />
    </>
  );
}

const styles = StyleSheet.create({
  weather: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  sky: { width: Theme.zeplinSize(70), height: Theme.zeplinSize(70) },
  temperature: {
    fontFamily: Typography.fontFamily.light,
    fontSize: Typography.normalize(60),
    lineHeight: Typography.normalize(72),
  },
  facts: { flex: 1, alignItems: 'flex-start', gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smallest },
  wraps: { flexWrap: 'wrap', maxWidth: '100%' },
  shrinks: { flexShrink: 1 },
  chip: { paddingHorizontal: Spacing.smaller, paddingVertical: 2, borderRadius: 11 },
  place: { maxWidth: '100%', backgroundColor: 'rgba(25, 113, 151, 0.15)' },
  icon: { width: 16, height: 16 },
});
