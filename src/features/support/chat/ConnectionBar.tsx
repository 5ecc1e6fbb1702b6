import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { Button } from '@/ui/buttons/Button';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import type { Connection } from './use-chat';

interface Props {
  connection: Connection;
  onRetry(): void;
  /** Given while the agents are away. */
  onLeaveMessage?(): void;
}

/** Explains why nobody answers. */
export function ConnectionBar({ connection, onRetry, onLeaveMessage }: Props) {
  if (connection === 'CONNECTED' && !onLeaveMessage) return null;
  const hasFailed = connection === 'UNREACHABLE';
  const reason = hasFailed ? 'liveChatRoom_unreachable' : 'liveChatRoom_connecting';
  return (
    <View aria-live="polite" style={[styles.bar, hasFailed && styles.failed]}>
      <CustomText variant="body" color={hasFailed ? 'error' : 'textSecondary'} style={styles.text}>
        {I18n.translate(onLeaveMessage ? 'leaveMessage_text_away' : reason)}
      </CustomText>
      {onLeaveMessage ? (
        <Button isSmall kind="secondary" label={I18n.translate('leaveMessage_title')} onPress={onLeaveMessage} />
      ) : (
        hasFailed && (
          <Button isSmall kind="secondary" label={I18n.translate('liveChatRoom_button_retry')} onPress={onRetry} />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    paddingVertical: Spacing.smaller,
    paddingHorizontal: Spacing.base,
    backgroundColor: Palette.page,
  },
  failed: { backgroundColor: Palette.errorTint },
  text: { flex: 1 },
});
