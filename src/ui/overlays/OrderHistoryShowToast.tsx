import { Modal, StyleSheet, View } from 'react-native';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Colors } from '../tokens/design-tokens';

/** Says that something is done. It stays for as long as it is rendered. */
export const OrderHistoryShowToast = ({ toastText }: { toastText: string }) => (
  <Modal transparent visible animationType="fade" statusBarTranslucent>
    <View style={styles.screen}>
      <View style={styles.box} role="alert">
        <AppImage source={Images.rewards_toast_tick()} style={styles.tick} />
        <CustomText style={styles.text}>{toastText}</CustomText>
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 125,
    height: 125,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderTopLeftRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: Colors.black50,
  },
  tick: { width: 42, height: 42 },
  text: { fontSize: 14, color: Colors.white, textAlign: 'center' },
});
