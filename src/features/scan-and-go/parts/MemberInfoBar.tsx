import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { Button } from '@/ui/buttons/Button';
import { useBottomInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import type { Shopper } from '../session/state';

const t = I18n.translate;

function lookOf({ memberType, memberName, memberNumber }: Shopper) {
  const { hasPointrove } = marketFacts();
  const card = hasPointrove ? Images.icon_tolvaryLogo() : Images.icon_new_membercard();
  const welcome = t('scanAndGo_label_welcome', { R1: memberName });
  const lines = [welcome, t('scanAndGo_label_pointroveNumber', { R1: memberNumber })];
  switch (memberType) {
    case 'guest':
      return {
        image: Images.icon_tolvaryLogo(),
        lines: [t('scanAndGo_label_loginToScan'), t('scanAndGo_label_gainPoints')],
        ground: Colors.bottomBarYellow,
      };
    case 'eshopper':
      return { image: card, lines: [welcome], ground: Colors.bottomBarGreen, ink: 'textOnDark' as const };
    case 'elite':
      return {
        image: hasPointrove ? Images.icon_elite() : Images.icon_new_membercard_elite(),
        lines,
        ground: Colors.bottomBarOrange,
      };
    default:
      return { image: card, lines, ground: Colors.bottomBarYellow };
  }
}

/** Shows who is shopping, before the first product is scanned. */
export function MemberInfoBar({ shopper, onPressLogin }: { shopper: Shopper; onPressLogin: () => void }) {
  const { image, lines, ground, ink } = lookOf(shopper);
  const isGuest = shopper.memberType === 'guest';
  return (
    <View style={[styles.bar, { backgroundColor: ground, paddingBottom: Spacing.base + useBottomInset() }]}>
      <AppImage source={image} resizeMode="contain" style={styles.card} />
      <CustomText variant="bodyStrong" color={ink} shouldUxcamBlur={!isGuest} style={styles.text}>
        {lines.join('\n')}
      </CustomText>
      {isGuest && <Button isSmall label={t('scanAndGo_button_login')} onPress={onPressLogin} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    padding: Spacing.base,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
  },
  card: { width: 52, height: 35 },
  text: { flex: 1 },
});
