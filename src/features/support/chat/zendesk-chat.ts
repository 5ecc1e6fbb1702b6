import type { FailedOutcome } from '@/basics/outcome';
import { backendUrl } from '@/config/build/build-config';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { GalleryHelper } from '@/flows/gallery-helper';
import { Permissions } from '@/flows/permissions';
import type { ChatEvents, Delivery } from '@/platform/chat/types';
import { type Chat, ZendeskChatNative } from '@/platform/chat/zendesk-chat-native';

export const PHOTO_SCALE = 0.3;

/** The screens' only interface to the chat. Functions that send something resolve with what became of it. */
export const ZendeskChat = {
  init(): void {
    const language = I18n.getStoreISOLang();
    ZendeskChatNative.init(BuConfigFlags.getZendeskKey(), { url: backendUrl('chat'), language });
    ZendeskChatNative.setObserver();
  },

  setVisitorInfo: (name: string | undefined, email: string, mobile: string) =>
    ZendeskChatNative.setVisitorInfo({ name, email, mobile }),

  startChat: (department?: string, earlier?: Chat) => ZendeskChatNative.startChat(department || 'General', earlier),

  /** The caller removes the subscriptions when it closes. */
  initEmitter: (
    onAccount: (event: ChatEvents['ZendeskAccountEvent']) => void,
    onItem: (event: ChatEvents['ZendeskChatItemsEvent']) => void,
    onConnection: (event: ChatEvents['ZendeskConnectionEvent']) => void,
  ) => [
    ZendeskChatNative.addListener('ZendeskAccountEvent', onAccount),
    ZendeskChatNative.addListener('ZendeskChatItemsEvent', onItem),
    ZendeskChatNative.addListener('ZendeskConnectionEvent', onConnection),
  ],

  sendChat: (text: string, photoPaths?: string[]) => ZendeskChatNative.sendChat(text, photoPaths),

  uploadImageByPath: (path: string) => ZendeskChatNative.sendImageByPath(path),

  /** Lets the shopper pick a photo, and sends it. A cancelled pick has no callback. */
  selectImage(onPicked: (delivery: Promise<Delivery>) => void): void {
    const send = ([photo]: { path: string }[]) => photo && onPicked(ZendeskChat.uploadImageByPath(photo.path));
    void GalleryHelper.openGallery(1, 0, null, send, null, PHOTO_SCALE);
  },

  endChat: () => ZendeskChatNative.endChat(),

  // No screen uses these yet.
  isEnableZendesk: BuConfigFlags.isEnableZendesk,
  /** Takes a photo, and sends it. */
  takePhoto: (onDone: () => void, onFailed: (outcome: FailedOutcome) => void): Promise<void> =>
    Permissions.requestCameraPermission(
      () => ZendeskChatNative.takePhoto(onDone, onFailed),
      () => onFailed('refused'),
    ),
  setToken: (token: string) => ZendeskChatNative.setToken(token),
  unregisterToken: () => ZendeskChatNative.unregisterPushToken(),
};
