import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { useTopInset } from '@/ui/layout/use-insets';
import { useOnForeground } from '@/ui/layout/use-on-foreground';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Spacing, Theme, Typography } from '@/ui/tokens/design-tokens';

const SHOWN_FOR = 4000;

interface Props {
  text: string;
  /** Masked in session recordings. */
  isPrivate?: boolean;
  onEnd: () => void;
}

/** A short text below the member card's button, which disappears by itself. */
function Bubble({ text, isPrivate, onEnd }: Props) {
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

function memberName(): string {
  const { firstName, lastName } = MemberSession.getUserProfile()?.defaultAddress ?? {};
  // Apple's sign-in lets members hide their name.
  return [firstName, lastName].includes('APPLEUSER') ? '' : (MemberSession.getUserName() ?? '');
}

async function isGreetingDue(): Promise<boolean> {
  if (!MemberSession.isLogin() || (await LocalStorage.getItem(StorageKey.HOME_SHOW_GREETING_MSG)) === 'true')
    return false;
  LocalStorage.saveItem(StorageKey.HOME_SHOW_GREETING_MSG, true);
  return true;
}

async function isCardMissing(): Promise<boolean> {
  const isOnline = MemberSession.isLogin() && MemberSession.getMemberType() === MemberSession.MemberType.eshopper;
  return isOnline && (await LocalStorage.getItem(StorageKey.HOME_SHOW_CARD_MSG)) !== 'false';
}

/** Greets members, also when they return to the app, and reminds those without a card of it: one after the other. */
export function Bubbles() {
  const [isGreeting, setGreeting] = useState(false);
  const [isReminding, setReminding] = useState(false);
  const greet = async () => {
    if (await isGreetingDue()) setGreeting(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: at the start
  useEffect(() => {
    greet();
    isCardMissing().then(setReminding);
  }, []);
  useOnForeground(async () => {
    await LocalStorage.saveItem(StorageKey.HOME_SHOW_GREETING_MSG, false);
    greet();
  });

  if (isGreeting) {
    const text = `${I18n.translate('home_helllo_user_label')} ${memberName()}`.trim();
    return <Bubble key="greeting" text={text} isPrivate onEnd={() => setGreeting(false)} />;
  }
  if (!isReminding) return null;
  return <Bubble key="card" text={I18n.translate('home_link_member_card_label')} onEnd={() => setReminding(false)} />;
}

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
