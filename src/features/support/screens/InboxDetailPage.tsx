import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { dateOf } from '../inbox/MessageRow';
import { followInvitation, markRead } from '../inbox/open-message';

const bodyStyle = `body { margin: 0; padding: ${Spacing.large}px; color: ${Palette.text}; }
* { font-family: Rubik, system-ui, sans-serif; } p { font-size: 16px; line-height: 1.45; } a { color: ${Palette.accent}; } img { max-width: 100%; }`;

/** One message. Opening it marks it as read. */
export default function InboxDetailPage({ route, navigation }: ScreenProps<'InboxDetailPage'>) {
  const { inboxInfo: message, readCallback } = route.params;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each message
  useEffect(() => {
    markRead(message, readCallback);
    void followInvitation(message, () => navigation.isFocused());
  }, [message.id]);

  return (
    <Screen title={I18n.translate('myAccount_info_button_inbox')}>
      <View style={styles.head}>
        <CustomText {...TestIds.testID(TestIds.inboxTextHeader)} role="heading" variant="heading" style={styles.title}>
          {message.title}
        </CustomText>
        <CustomText {...TestIds.testID(TestIds.inboxTextDate)} variant="caption" color="textMuted">
          {dateOf(message)}
        </CustomText>
      </View>
      <Divider kind="inset" />
      <HtmlFrame
        testID={TestIds.inboxTextBody}
        aria-label={message.title}
        html={message.content}
        customStyle={bodyStyle}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'baseline', gap: Spacing.base, padding: Spacing.large },
  title: { flex: 1 },
});
