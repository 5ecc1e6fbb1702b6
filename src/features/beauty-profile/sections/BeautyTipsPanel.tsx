/*
 * Draws a card whose colour and sky picture both come from the catalogue by theme number: theme 2
 * reads `BP_TIPS_BG_2` and `BP_WEATHER_BG_2`. Where the catalogue gives no colour, as may happen
 * without a theme, the plain surface colour is used.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { Palette } from '@/ui/tokens/design-tokens';
import { ProfileCard } from '../cards/ProfileCard';
import { CataloguePicture } from '../page/CataloguePicture';

/** The ground of the beauty tips, in the colour of the weather. */
export const BeautyTipsPanel = ({ theme, children }: { theme: number | undefined; children: ReactNode }) => (
  <ProfileCard style={{ backgroundColor: MessageCatalogue.getHeader(`BP_TIPS_BG_${theme}`) || Palette.surface }}>
    <CataloguePicture code={`BP_WEATHER_BG_${theme}`} style={styles.sky} />
    {children}
  </ProfileCard>
);

/**
 * Absolute, so the picture takes no room in the card; it is rendered before the children and
 * therefore lies behind them.
 */
const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, right: 0, width: 160, height: 120 },
});
