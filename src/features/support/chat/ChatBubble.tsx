import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { AppImage } from '@/ui/media/AppImage';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import type { Bubble } from './chat-log';

const TIGHT = 5;

/** A text or a picture of the chat: the shopper's on the right, the agent's on the left. */
export function ChatBubble({ item, isOwn, isText, joinsPrevious, joinsNext }: Bubble) {
  const side = isOwn ? styles.own : styles.agent;
  if (!isText) {
    const { url = '' } = item;
    return (
      <CustomTouchableOpacity
        aria-label={I18n.translate(isOwn ? 'liveChatRoom_label_ownPhoto' : 'liveChatRoom_label_agentPhoto')}
        onPress={() => NavigationService.navigate('ImageEnlargePage', { currentPage: 0, productImageData: [{ url }] })}
        style={[styles.frame, side]}
      >
        <AppImage source={{ uri: url }} webp={false} resizeMode="cover" style={styles.picture} />
      </CustomTouchableOpacity>
    );
  }
  const edge = isOwn ? 'Right' : 'Left';
  const corners = {
    ...(joinsPrevious && { [`borderTop${edge}Radius`]: TIGHT }),
    ...(joinsNext && { [`borderBottom${edge}Radius`]: TIGHT, marginBottom: Spacing.tiny }),
  };
  return (
    <View style={[styles.text, side, corners]}>
      <CustomText variant="body" color={isOwn ? 'textOnDark' : 'text'} selectable shouldUxcamBlur>
        {item.message}
      </CustomText>
    </View>
  );
}

const PICTURE = Theme.zeplinSize(101);
const styles = StyleSheet.create({
  own: { alignSelf: 'flex-end', backgroundColor: Palette.accent },
  agent: { alignSelf: 'flex-start', backgroundColor: Palette.fill },
  text: {
    maxWidth: '80%',
    marginBottom: 10,
    paddingVertical: 10,
    paddingHorizontal: Spacing.base,
    borderRadius: Spacing.rounded.base,
  },
  frame: { marginBottom: 10, padding: Spacing.tiny, borderRadius: Spacing.rounded.tiny },
  picture: { width: PICTURE, height: PICTURE, borderRadius: TIGHT },
});
