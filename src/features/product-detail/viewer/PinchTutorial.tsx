import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

const key = StorageKey.ENLARGE_IMAGE_TUTORIAL_FIRST_SHOW;

/** Explains how to zoom a picture, on every visit until the shopper has dismissed it once. */
export function PinchTutorial() {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    LocalStorage.getItem(key).then((stored) => {
      if (stored === 'false') return;
      LocalStorage.saveItem(key, true);
      setIsShown(true);
    });
  }, []);
  if (!isShown) return null;

  const dismiss = () => {
    LocalStorage.saveItem(key, false);
    setIsShown(false);
  };
  return (
    <CustomTouchableOpacity {...TestIds.testID(TestIds.viewTutorialEnlarge)} onPress={dismiss} style={styles.layer}>
      <AppImage source={Images.icon_enlarge_image()} resizeMode="contain" style={styles.icon} />
      <CustomText variant="bodyStrong" color="textOnDark">
        {I18n.translate('imageEnlarge_pinchToEnlarge')}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

const side = Theme.deviceWidth * 0.16;
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.smaller,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  icon: { width: side, height: side, tintColor: Palette.textOnDark },
});
