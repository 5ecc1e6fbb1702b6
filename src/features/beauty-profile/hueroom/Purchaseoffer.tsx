import { StyleSheet, View } from 'react-native';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';

/** A ticket that advertises the Hueroom. The offer is redeemed in the store: nothing here can be pressed. */
export function Purchaseoffer() {
  const { getMessage } = MessageCatalogue;
  const name = getMessage('BP.HUEROOM_PROMOTE');
  const offer = getMessage('BP.HUEROOM_PROMOTE_DESC') + getMessage('BP.HUEROOM_PROMOTE_DISCOUNT');
  if (!name && !offer) return null;
  return (
    <View style={styles.ticket}>
      <AppImage
        source={BeautyImages.glowscan_beautyProfil_zigzag2()}
        resizeMode="stretch"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.offer}>
        <CustomText variant="title" color="price">
          {name}
        </CustomText>
        <CustomText variant="body" numberOfLines={2}>
          {offer}
        </CustomText>
      </View>
      <View style={styles.stub}>
        <CustomText variant="captionStrong" color="price" style={styles.claim}>
          {getMessage('BP.HUEROOM_PROMOTE_CLAIM')}
        </CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: {
    height: Theme.zeplinSize(110),
    marginTop: 35,
    marginHorizontal: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
  },
  offer: { width: '70%', paddingHorizontal: Spacing.base },
  stub: { width: '30%', paddingHorizontal: Spacing.smaller },
  claim: {
    padding: 6,
    overflow: 'hidden',
    textAlign: 'center',
    borderRadius: Spacing.rounded.small,
    backgroundColor: Palette.surface,
  },
});
