import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { EnvConstants } from '@/config/build/build-config';
import { NavigationService } from '@/navigation/navigation-service';
import { LandingPageType } from '@/rules/content/landing-page-type';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Typography } from '@/ui/tokens/design-tokens';
import { gridStyles } from './grid-styles';

export interface BrandEntry {
  brandCode?: string;
  name?: string;
  /** A path below the image host. */
  smallLogoUrl?: string;
  /** A whole address, for brands without that path. */
  url?: string;
}

function openBrand({ brandCode, name }: BrandEntry): void {
  const code = brandCode ?? name;
  if (code) NavigationService.navigate('LandingPage', { code, name, landingPageType: LandingPageType.Brand });
}

/** A brand's logo, or its name where the logo does not load; leads to the brand's page. */
export function BrandCell({ brand, style }: { brand: BrandEntry; style?: StyleProp<ViewStyle> }) {
  const { name, smallLogoUrl, url } = brand;
  const logo = smallLogoUrl ? EnvConstants.TOLVARY_IMAGE() + smallLogoUrl : url;
  const [broken, setBroken] = useState<string>();
  return (
    <CustomTouchableOpacity aria-label={name} onPress={() => openBrand(brand)} style={[gridStyles.cell, style]}>
      {logo !== broken ? (
        <AppImage source={{ uri: logo }} resizeMode="contain" style={styles.logo} onError={() => setBroken(logo)} />
      ) : (
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
      )}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  logo: { width: '80%', height: 36 },
  name: { paddingHorizontal: 8, fontFamily: Typography.fontFamily.medium, fontSize: Typography.zeplin.font13 },
});
