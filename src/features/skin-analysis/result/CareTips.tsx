import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Card } from '@/ui/layout/Card';
import { AppImage } from '@/ui/media/AppImage';
import { BeautyImages } from '@/ui/pictures/beauty';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { getExpertTips } from '../helper/catalogue';
import { TwoToneTitle } from './TwoToneTitle';
import { messageOr, overallText, prescriptionText } from './words';

const defaultTip = (number: number) =>
  messageOr(`glowscan_care_tips_${number}`, I18n.translate(`skinResult_tip_${number}`));

export function CareTips() {
  const own = getExpertTips().map(({ message }) => message);
  const tips = own.length > 0 ? own : [1, 2, 3].map(defaultTip);
  const ground = own.length > 0 && overallText('TIPS_BG');
  return (
    <Card style={styles.card}>
      <AppImage
        source={ground ? { uri: ground } : BeautyImages.glowscan_expert_tips_background()}
        resizeMode={ground ? 'stretch' : 'cover'}
        style={StyleSheet.absoluteFill}
      />
      <TwoToneTitle plain={prescriptionText('skin_care')} marked={prescriptionText('skin_tips')} />
      {tips.map((tip) => (
        <View key={tip} style={styles.tip}>
          <AppImage source={Images.glowscan_expert_tips_tick()} style={styles.tick} />
          <CustomText variant="body" style={styles.text}>
            {tip}
          </CustomText>
        </View>
      ))}
      <AppImage source={BeautyImages.glowscan_expert_tips_signature()} style={styles.signature} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  tip: { flexDirection: 'row', gap: Spacing.smaller },
  tick: { width: 20, height: 20 },
  text: { flex: 1 },
  signature: { width: 32, height: 32, alignSelf: 'flex-end' },
});
