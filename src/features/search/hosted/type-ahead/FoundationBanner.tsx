import { StyleSheet, View } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { ModifaceHelper } from '@/rules/try-on/modiface-helper';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const pictureAt = (address: string) => ({
  uri: address.startsWith('/') ? EnvConstants.TOLVARY_IMAGE() + address : address,
});

function open(): void {
  if (ModifaceHelper.isEnableModiface()) NavigationService.push('ModifaceLandingPage', { foundation: true });
  else NavigationService.push('FoundationFinder');
}

/** The way to the foundation finder, where the market advertises it under the empty search bar. */
export function FoundationBanner() {
  const message = (code: string) => MessageCatalogue.getMessage(code);
  const [image, arrow] = [message('SEARCH_BANNER_IMAGE'), message('foundation_pink_arrow')];
  if (!image || !BuConfigFlags.isFoundationFinderOn() || !BuConfigFlags.isFoundationSearchBannerOn()) return null;
  return (
    <CustomTouchableOpacity onPress={open} style={styles.banner}>
      <AppImage source={pictureAt(image)} resizeMode="contain" style={styles.image} />
      <View style={styles.texts}>
        <CustomText variant="bodyStrong">{message('SEARCH_BANNER_TITLE')}</CustomText>
        <CustomText variant="caption" color="textSecondary">
          {message('SEARCH_BANNER_SUBTITLE')}
        </CustomText>
      </View>
      {arrow ? <AppImage source={pictureAt(arrow)} resizeMode="contain" style={styles.arrow} /> : null}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    margin: Spacing.base,
    marginBottom: 0,
    padding: Spacing.small,
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.priceTint,
  },
  image: { width: 56, height: 56 },
  texts: { flex: 1 },
  arrow: { width: 24, height: 24 },
});
