import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { type MemberCardType, MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '@/ui/media/AppImage';
import { petals } from '@/ui/pictures/compose';
import type { Drawing } from '@/ui/pictures/drawing';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

const faces: Record<MemberCardType, { ground: string; name: string }> = {
  Tolvary: { ground: Palette.accent, name: 'myAccount_card_member' },
  TolvaryElite: { ground: '#7D5F17', name: 'myAccount_card_elite' },
  SMAC: { ground: '#1F4FA3', name: 'myAccount_card_smac' },
  SMACPrestige: { ground: '#22263A', name: 'myAccount_card_smacPrestige' },
};

const watermark: Drawing = { width: 40, height: 40, shapes: petals(20, 20, 19, 'white', 'white') };

function nameOf(type: MemberCardType): string {
  if (!marketFacts().hasPointrove) return I18n.translate(faces[type].name);
  return type === 'Tolvary' ? 'Pointrove' : 'Pointrove VIP';
}

/** The member's card in its colour and with its name. Everything on it is white. */
export function CardFace({ children }: { children: ReactNode }) {
  const type = useAppSelector(MemberSession.getMemberCardType);
  return (
    <View style={[styles.face, { backgroundColor: faces[type].ground }]}>
      <AppImage source={watermark} style={styles.watermark} />
      <CustomText variant="bodyStrong" color="textOnDark">
        {nameOf(type)}
      </CustomText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  face: { overflow: 'hidden', gap: Spacing.smaller, padding: Spacing.base, borderRadius: Spacing.rounded.small },
  watermark: { position: 'absolute', top: -44, right: -28, width: 160, height: 160, opacity: 0.1 },
});
