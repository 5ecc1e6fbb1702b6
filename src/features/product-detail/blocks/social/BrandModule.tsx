import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { ProductUtils } from '@/rules/product/product-utils';
import { ListRow } from '@/ui/layout/ListRow';
import { AppImage } from '@/ui/media/AppImage';
import { Theme } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';

/** The landing page's code for products without a brand. */
const NO_BRAND = '00000';

/** Opens the page of the product's brand. */
export function BrandModule({ page: { variant } }: BlockProps) {
  const { code = NO_BRAND, smallLogo } = variant.masterBrand ?? {};
  const logo = ProductUtils.getPDPBrandImage(variant);
  const open = () =>
    NavigationService.push('LandingPage', {
      code,
      landingPageType: LandingPageType.ProductBrandCode,
      ...(smallLogo?.url && { smalllogoUrl: smallLogo.url }),
    });
  return (
    <Block isFullWidth style={styles.block}>
      <ListRow
        title={ProductUtils.getPDPBrandName(variant)}
        description={I18n.translate('pdp_label_moreOfBrand')}
        trailing={<AppImage source={logo} resizeMode="contain" style={styles.logo} />}
        onPress={open}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 0, paddingBottom: 0 },
  logo: { width: Theme.zeplinSize(74), height: Theme.zeplinSize(48) },
});
