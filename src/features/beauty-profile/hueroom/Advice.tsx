import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import { ReadMore } from './ReadMore';
import { paletteOf, seasonText } from './season';

export const recommendationTypes = ['MAKEUP', 'HAIR', 'OUTFIT'] as const;

/** What suits the season in one field. A field without an entry in the catalogue is left out. */
export function Recommendation({ season, type }: { season: string; type: string }) {
  const [label = '', uri = '', description = ''] = ['', '_IMAGE', '_DESC'].map((part) =>
    seasonText(season, type + part),
  );
  if (!label && !description) return null;
  return (
    <ProfileCard>
      <View style={styles.head}>
        {!!uri && <AppImage source={{ uri }} resizeMode="cover" style={styles.picture} />}
        <CustomText role="heading" variant="title" numberOfLines={2} adjustsFontSizeToFit style={styles.label}>
          {label}
        </CustomText>
      </View>
      {!!description && <ReadMore text={description} lines={2} />}
    </ProfileCard>
  );
}

/** The season's twenty colours. */
export const SuggestedColours = ({ season }: { season: string }) => (
  <ProfileCard>
    <CustomText
      role="heading"
      variant="title"
      style={{ color: seasonText(season, 'WE_SUGGEST_COLOR') || Palette.text }}
    >
      {seasonText(season, 'WE_SUGGEST')}
    </CustomText>
    <View style={styles.palette}>
      {paletteOf(season).map((colour, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: twenty fixed places, of which several may be empty
        <View key={at} style={[styles.swatch, { backgroundColor: colour || undefined }]} />
      ))}
    </View>
  </ProfileCard>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  picture: { width: 56, height: 56, borderWidth: 1, borderColor: Palette.divider, borderRadius: Spacing.base },
  label: { flex: 1 },
  palette: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 6 },
  swatch: { width: '18.4%', height: 40, borderRadius: Spacing.rounded.smaller },
});
