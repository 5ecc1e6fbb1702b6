import { KeyValue } from '@/platform/key-value';

const keys = [
  'CURRENT_ADVERTISING_ID',
  'APP_PUSH_DEVICE_TOKEN',
  'APP_PUSH_STATUS',
  'HOME_SHOW_CARD_MSG',
  'AES_REFRESH_TOKEN_IV',
  'AES_TOKEN_IV',
  'REGISTER_DEVICE_TOKEN',
  'AES_PROFILE_EMAIL',
  'BP_TUTORIAL_POPED',
  'SAVED_SERVER_TIME',
  'SAVED_SERVER_TIME_ECID',
  'SAVED_SERVER_TIME_SHOPBACK',
  'SAVED_SERVER_TIME_SSKEY',
  'SPLASH_FIRST_LAUNCH',
  'HISTORY_PRODUCT',
  'HOME_SHOW_GREETING_MSG',
  'LINE_SHOPPING_EXPIRE_MINUTES',
  'SHOPBACK_EXPIRE_MINUTES',
  'SSKEY_EXPIRE_MINUTES',
  'TESSAPASS_PROGRAMME',
  'TESSAPASS_GREETED',
  'MODIFACE_MY_LOOK',
  'MODIFACE_MY_LOOK_COUNT',
  'SEARCH_HISTORY_HOTKEYWORD',
  'MODIFACE_HAIR_MY_LOOK',
  'MODIFACE_HAIR_MY_LOOK_COUNT',
  'ALGOLIA_UUID',
  'APP_BUILD_NUM',
  'APP_FIRST_LAUNCH_CALL_API',
  'DYNAMIC_ICON_PREVIOUS_APP_ICON',
  'ENLARGE_IMAGE_TUTORIAL_FIRST_SHOW',
  'HOME_IS_EXPRESS_MODE',
  'IS_LOCATION_DENIED',
  'LANDED_TO_MY_BAG',
  'LIVE_STREAM_SEARCH_HISTORY_HOTKEYWORD',
  'MODIFACE_MATCHCOLOR_PICKCOLOR_FIRST_LAUNCH',
  'MODIFACE_MATCHCOLOR_TAKEPHOTO_FIRST_LAUNCH',
  'MODIFACE_SNAP_FIRST_LAUNCH',
  'MYBAG_FIRST_LAUNCH',
  'OMNI_CHAT_SALES_ID',
  'OPEN_REDEMPTIONS',
  'PROFILE_EMAIL',
  'PROFILE_MOBILE',
  'PROFILE_NAME',
  'REDEM_PDP_PRODUCT_CODE',
  'REDEM_PDP_VARIANT_CODE',
  'REPORTED_ORDERS',
  'SAVED_WHATSNEW_LAST_PUBLISH_TIME',
  'WAITING_ROOM_PASS',
  'WHATSNEW_FIRST_LAUNCH',
  // No screen uses these yet.
  'CURRENT_SWIPED_ITEM',
  'HOME_EXPESS_CURRENT_TAB',
  'HOME_STANDARD_CURRENT_TAB',
  'HOME_TUTORIAL_IS_SHOWED',
  'IS_COME_FROM_BACK_BUTTON',
  'OLD_CART_ID_FOR_MERGE',
  'OLD_CART_UNIT_FOR_MERGE',
  'PDP_PRODUCT_CODE',
  'PDP_VARIANT_CODE',
  'SHOULD_GO_TO_WRITE_REVIEW',
  'UPDATE_HOME_PAGE',
] as const;

type Key = (typeof keys)[number];

/** The stored entries that more than one file knows, each under its own name. */
export const StorageKey = Object.fromEntries(keys.map((key) => [key, key])) as { readonly [Name in Key]: Name };

/**
 * Single values that survive a restart, stored as strings. Neither call ever fails: what cannot be read counts as never
 * stored.
 */
export const LocalStorage = {
  async getItem(key: string): Promise<string | null> {
    try {
      return await KeyValue.read(key);
    } catch {
      return null;
    }
  },

  /** Flags are stored as "true" and "false". A missing value stores nothing and keeps what was there. */
  async saveItem(key: string, value: string | number | boolean | null | undefined): Promise<void> {
    if (value === null || value === undefined) return;
    try {
      await KeyValue.write(key, String(value));
    } catch {
      // The callers can do nothing about a full or blocked storage.
    }
  },
};
