import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { Button } from '@/ui/buttons/Button';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { AppImage } from '@/ui/media/AppImage';
import { PlainBanner } from '@/ui/media/PlainBanner';
import type { Load } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { SaleContent } from './sale-content';

const asPage = (content: string) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width, initial-scale=1.0"></head><body>${content}</body> </html>`;

const BLANK = '\u00a0';

/**
 * The banner of the selected tab, the small print and a link to the terms. When the page shows before they have loaded,
 * their places are kept, so that the tabs below do not move. A failure clears the places: its alert covers the page.
 */
export function SaleHeader({ load, index }: { load: Load<SaleContent>; index: number }) {
  const [isLate] = useState(load.status === 'loading');
  const keepsPlaces = isLate && load.status !== 'failed';
  const { bannerArray = [], description, terms } = load.data ?? {};
  const banner = bannerArray[index];
  const title = I18n.translate('plp_label_tnc');
  return (
    <View style={styles.header}>
      {banner?.media?.url ? (
        <AppImage
          source={{ uri: cmsImageAddress(banner.media.url) }}
          aria-label={banner.name}
          resizeMode="contain"
          style={styles.banner}
        />
      ) : (
        keepsPlaces && <PlainBanner title={I18n.translate('home_flash_sale_title')} />
      )}
      {description ? (
        <HtmlContentView source={description} isRedemptionCentre style={styles.disclaimer} />
      ) : (
        keepsPlaces && (
          <CustomText variant="body" style={styles.disclaimer}>
            {BLANK}
          </CustomText>
        )
      )}
      {terms ? (
        <Button
          kind="plain"
          label={title}
          onPress={() => NavigationService.push('Webview', { html: asPage(terms), title })}
          style={styles.terms}
        />
      ) : (
        keepsPlaces && <View style={styles.termsPlace} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Palette.surface },
  banner: { aspectRatio: 2 },
  disclaimer: { paddingHorizontal: Spacing.base, paddingTop: Spacing.small },
  terms: { alignSelf: 'flex-start', marginLeft: Spacing.smaller },
  termsPlace: { height: Spacing.touch },
});
