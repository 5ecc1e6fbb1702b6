import { StyleSheet, View } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { openAddress } from '@/platform/open-address';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { messageOr, prescriptionText } from '../result/words';
import type { Look } from './day-or-night';

/**
 * Opens a chat with an expert about `products`, which are codes separated by commas. Without any the chat is not
 * offered.
 */
export function ExpertCard({ products, look }: { products: string; look: Look }) {
  const link = BuConfigFlags.getGlowscanExpertLink();
  if (!link || !products) return null;
  function chat() {
    FaEventLog.sendFAEventLog(FaEventName.SL_CHAT);
    openAddress(link.replace('{products}', () => products));
  }
  return (
    <CustomTouchableOpacity role="link" onPress={chat} style={[styles.card, { backgroundColor: look.card }]}>
      <View style={styles.words}>
        <CustomText variant="heading" style={{ color: look.ink }}>
          {prescriptionText('skin_need_advice_title')}
        </CustomText>
        <CustomText variant="caption" style={{ color: look.soft }}>
          {prescriptionText('skin_need_advice_message')}
        </CustomText>
      </View>
      <View style={styles.expert}>
        <AppImage source={{ uri: messageOr('glowscan_advisor_image') }} style={styles.picture} />
        <Tag tone="highlight" text={prescriptionText('skin_chat_now_button')} />
      </View>
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.base,
    borderRadius: Spacing.rounded.base,
  },
  words: { flex: 1, gap: Spacing.smallest },
  expert: { alignItems: 'center' },
  picture: { width: 68, height: 68, marginBottom: -Spacing.smaller, borderRadius: 34, zIndex: -1 },
});
