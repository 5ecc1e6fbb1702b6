import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { cmsImageAddress } from '@/rules/content/landing-image';
import { Button } from '@/ui/buttons/Button';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { AppImage } from '@/ui/media/AppImage';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { SaleContent } from './sale-content';

const asPage = (content: string) =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width, initial-scale=1.0"></head><body>${content}</body> </html>`;

/** The banner of the selected tab, the small print and a link to the terms. */
export function SaleHeader({ content, index }: { content?: SaleContent; index: number }) {
  const { bannerArray = [], description, terms } = content ?? {};
  const banner = bannerArray[index];
  const title = I18n.translate('plp_label_tnc');
  return (
    <View style={styles.header}>
      {!!banner?.media?.url && (
        <AppImage
          source={{ uri: cmsImageAddress(banner.media.url) }}
          aria-label={banner.name}
          resizeMode="contain"
          style={styles.banner}
        />
      )}
      {!!description && <HtmlContentView source={description} isRedemptionCentre style={styles.disclaimer} />}
      {!!terms && (
        <Button
          kind="plain"
          label={title}
          onPress={() => NavigationService.push('Webview', { html: asPage(terms), title })}
          style={styles.terms}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: Palette.surface },
  banner: { aspectRatio: 2 },
  disclaimer: { paddingHorizontal: Spacing.base, paddingTop: Spacing.small },
  terms: { alignSelf: 'flex-start', marginLeft: Spacing.smaller },
});
