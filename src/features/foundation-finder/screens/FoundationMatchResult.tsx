import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/routes';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { FinderScreen } from '../look/FinderScreen';
import { FinderImages } from '../look/pictures';

/** No shade matches the selected foundation. */
export default function FoundationMatchResult({ route: { params } }: ScreenProps<'FoundationMatchResult'>) {
  const [before, after] = I18n.translate('foundation_matchNone_text').split('{product}');
  const button = {
    label: I18n.translate('foundation_matchNone_button'),
    onPress: () => NavigationService.push('FoundationMatch', { productCode: params?.productCode }),
    secondary: { label: I18n.translate('general_back'), onPress: NavigationService.goBack },
  };
  return (
    <FinderScreen isPadded contentStyle={styles.middle} button={button}>
      <AppImage aria-hidden source={FinderImages.wave()} resizeMode="stretch" style={[styles.wave, styles.top]} />
      <AppImage aria-hidden source={FinderImages.wave()} resizeMode="stretch" style={[styles.wave, styles.bottom]} />
      <Card>
        <AppImage
          source={FinderImages.plasticBagWithExpressionlessFace()}
          resizeMode="contain"
          style={styles.picture}
        />
        <CustomText role="heading" variant="headline" style={styles.centred}>
          {I18n.translate('foundation_matchNone_heading')}
        </CustomText>
        <View>
          <CustomText variant="body" style={styles.centred}>
            {before?.trim()}
          </CustomText>
          <CustomText variant="bodyStrong" style={styles.centred}>
            {params?.productName}
          </CustomText>
          <CustomText variant="body" style={styles.centred}>
            {after?.trim()}
          </CustomText>
        </View>
        <CustomText variant="body" color="textSecondary" style={styles.centred}>
          {I18n.translate('foundation_matchNone_advice')}
        </CustomText>
      </Card>
    </FinderScreen>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  wave: { position: 'absolute', left: 0, right: 0, height: 141, opacity: 0.6 },
  top: { top: 0, transform: [{ rotate: '180deg' }] },
  bottom: { bottom: 0 },
  picture: { width: '100%', height: 200 },
  centred: { textAlign: 'center' },
});
