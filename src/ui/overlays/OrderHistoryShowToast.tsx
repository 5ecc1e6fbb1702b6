import { StyleSheet, View } from 'react-native';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { useAnnouncement } from '../text/use-announcement';
import { Palette } from '../tokens/design-tokens';
import { SheetWindow } from './SheetWindow';

/** Says that something is done. It stays for as long as it is rendered. */
export function OrderHistoryShowToast({ toastText }: { toastText: string }) {
  useAnnouncement(toastText);
  return (
    <SheetWindow aria-label={toastText}>
      <View style={styles.screen}>
        <View style={styles.box} role="alert">
          <AppImage source={Images.rewards_toast_tick()} style={styles.tick} />
          <CustomText variant="body" color="textOnDark" style={styles.text}>
            {toastText}
          </CustomText>
        </View>
      </View>
    </SheetWindow>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 150,
    minHeight: 125,
    padding: 12,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderTopLeftRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: Palette.action,
  },
  tick: { width: 42, height: 42 },
  text: { textAlign: 'center' },
});
