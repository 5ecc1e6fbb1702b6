import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import { useTopInset } from '@/ui/layout/use-insets';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

const SHOWN_FOR = 4000;

interface Props {
  onEnd: () => void;
}

/** Short texts below the member card's button, which disappear by themselves. */
function Bubble({ text, isPrivate, onEnd }: Props & { text: string; isPrivate?: boolean }) {
  const top = useTopInset() + zeplinSize(46);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its time runs once
  useEffect(() => {
    const timer = setTimeout(onEnd, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="status" style={[styles.bubble, { top }]}>
      <View style={styles.tip} />
      <CustomText shouldUxcamBlur={isPrivate} style={styles.text}>
        {text}
      </CustomText>
    </View>
  );
}

export function GreetingBubble({ onEnd }: Props) {
  const { firstName, lastName } = MemberSession.getUserProfile()?.defaultAddress ?? {};
  // Apple's sign-in lets members hide their name.
  const name = [firstName, lastName].includes('APPLEUSER') ? '' : (MemberSession.getUserName() ?? '');
  return <Bubble text={`${I18n.translate('home_helllo_user_label')} ${name}`.trim()} isPrivate onEnd={onEnd} />;
}

export const MemberCardBubble = ({ onEnd }: Props) => (
  <Bubble text={I18n.translate('home_link_member_card_label')} onEnd={onEnd} />
);

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: Spacing.base,
    maxWidth: zeplinSize(280),
    paddingVertical: zeplinSize(8),
    paddingHorizontal: zeplinSize(14),
    borderRadius: Spacing.rounded.small,
    backgroundColor: Colors.black,
    pointerEvents: 'none',
  },
  tip: {
    position: 'absolute',
    top: zeplinSize(-4),
    right: zeplinSize(32),
    width: zeplinSize(10),
    height: zeplinSize(10),
    backgroundColor: Colors.black,
    transform: [{ rotate: '45deg' }],
  },
  text: { fontSize: Typography.zeplin.font13, color: Colors.white },
});
