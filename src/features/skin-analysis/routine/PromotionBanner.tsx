import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ClipboardDeepLink } from '@/navigation/clipboard-deep-link';
import { DeepLink } from '@/navigation/deep-link';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { messageOr } from '../result/words';

const word = (name: string) => messageOr(`BP_PROMOTION_BANNER_${name}`);
const followLink = () => DeepLink.follow(word('CTA_URL'));

/** A promotion code to copy. */
export function PromotionBanner() {
  const [isCopied, setCopied] = useState(false);
  const code = word('PROMOTION_CODE');
  const alpha = isCopied ? 0.8 : 0.5;
  function copy() {
    ClipboardDeepLink.setContent(code);
    setCopied(true);
  }
  return (
    <LinearGradient
      colors={[`rgba(47, 231, 204, ${alpha})`, `rgba(165, 228, 61, ${alpha})`]}
      locations={[0.5, 1]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={styles.banner}
    >
      <CustomTouchableOpacity
        aria-label={`${I18n.translate('general_copy')}, ${code}`}
        onPress={copy}
        style={styles.code}
      >
        <CustomText variant="bodyStrong" style={isCopied && styles.faded}>
          {code}
        </CustomText>
        <View style={[styles.copy, isCopied && styles.copied]}>
          <AppImage source={Images.glowscan_promotionCode_copy()} tintColor={Palette.textOnDark} style={styles.icon} />
        </View>
      </CustomTouchableOpacity>
      <CustomText variant="caption" numberOfLines={2} style={styles.text}>
        {word('DESC')}{' '}
        <CustomText role="link" variant="captionStrong" onPress={followLink} style={styles.link}>
          {word('CTA_MSG')}
        </CustomText>
      </CustomText>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small, paddingHorizontal: Spacing.base },
  code: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  faded: { opacity: 0.5 },
  copy: { padding: 6, borderRadius: 14, backgroundColor: Palette.action },
  copied: { backgroundColor: '#AFAFAF' },
  icon: { width: 16, height: 16 },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
