import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { Button } from '@/ui/buttons/Button';
import { ListRow } from '@/ui/layout/ListRow';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';

/** The two ways to find a shade: by a selfie, or by the foundation in use. */
export const FindYourFoundationModule = ({ page: { variantCode: productCode } }: BlockProps) => (
  <Block isFullWidth style={styles.block}>
    <ListRow
      title={I18n.translate('foundation_pdp_finder')}
      onPress={() => NavigationService.navigate('FoundationFinder', { productCode })}
    />
    <View style={styles.card}>
      <AppImage source={BeautyImages.foundationBackground()} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <CustomText variant="title">{I18n.translate('foundation_pdp_match_heading')}</CustomText>
      <CustomText variant="body">{I18n.translate('foundation_pdp_match_text')}</CustomText>
      <Button
        isSmall
        label={I18n.translate('foundation_pdp_match_button')}
        onPress={() => NavigationService.navigate('FoundationMatch', { productCode })}
        style={styles.button}
      />
    </View>
  </Block>
);

const styles = StyleSheet.create({
  block: { paddingTop: 0, paddingBottom: Spacing.base },
  card: {
    marginHorizontal: Spacing.base,
    padding: Spacing.base,
    overflow: 'hidden',
    borderRadius: Spacing.rounded.tiny,
  },
  button: { marginTop: Spacing.small, alignSelf: 'flex-start' },
});
