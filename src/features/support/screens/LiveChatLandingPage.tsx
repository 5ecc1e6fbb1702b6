import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ask } from '@/store/ask';
import { LiveChatActions } from '@/store/live-chat/actions';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing, Theme } from '@/ui/tokens/design-tokens';
import { openRoom } from '../chat/open-room';
import { SupportImages } from '../pictures';

/** The market's chat rooms, a tile for each. */
export default function LiveChatLandingPage() {
  const load = useLoad(() => ask(LiveChatActions.getChatroomConfig));
  const rooms = useAppSelector((state) => state.chat.chatroomConfigList);
  return (
    <Screen
      title={I18n.translate('myAccount_control_button_liveChat')}
      // The rooms of an earlier visit can still be opened.
      load={load.status === 'failed' && rooms.length > 0 ? undefined : load}
      isEmpty={rooms.length === 0}
      empty={{ picture: SupportImages.chat, text: I18n.translate('liveChatLanding_text_noRooms') }}
      isPadded
    >
      <View style={styles.greeting}>
        <View style={styles.fills}>
          <CustomText variant="bodyLarge" color="textSecondary">
            {I18n.translate('liveChatLanding_text_howCanWe')}
          </CustomText>
          <CustomText variant="headline">{I18n.translate('liveChatLanding_text_helpForYou')}</CustomText>
        </View>
        <AppImage source={SupportImages.chat} style={styles.scene} />
      </View>
      {rooms.map((room, index) => (
        <CustomTouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: rooms have no id
          key={index}
          aria-label={room.title}
          onPress={() => openRoom(room, index)}
          style={[styles.tile, { backgroundColor: room.color || Palette.action }]}
        >
          {!!room.icon && <AppImage source={{ uri: room.icon }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
          <CustomText variant="title" color="textOnDark">
            {room.title}
          </CustomText>
        </CustomTouchableOpacity>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  greeting: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller, paddingVertical: Spacing.smaller },
  fills: { flex: 1 },
  scene: { width: Theme.zeplinSize(125), height: Theme.zeplinSize(100) },
  tile: {
    aspectRatio: 3,
    justifyContent: 'center',
    paddingHorizontal: Spacing.large,
    borderTopLeftRadius: Spacing.rounded.base,
    borderBottomRightRadius: Spacing.rounded.base,
    overflow: 'hidden',
  },
});
