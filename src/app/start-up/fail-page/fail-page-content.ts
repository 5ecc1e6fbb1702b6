import { Platform } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import {
  ALL_PAGE_FAIL_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_API_ERROR,
  SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE,
  SPLASH_FAIL_PAGE_TYPE_MAINTENANCE,
  SPLASH_FAIL_PAGE_TYPE_NO_NETWORK,
  SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE,
} from '@/navigation/fail-page-types';
import type { MaintenanceInfo } from '@/records/app-config';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';

export interface FailPageContent {
  picture: ImageSource;
  title: string;
  description: string;
  button: string;
}

const text = (name: string) => I18n.translate(`splash_failPage_${name}`);

const noNetwork = (): FailPageContent => ({
  picture: Images.icon_splash_no_network(),
  title: text('label_noConnection'),
  description: text('label_noConnectionDesc'),
  button: text('button_connectAgain'),
});

const closed =
  (button: (info: MaintenanceInfo) => string) =>
  (info: MaintenanceInfo): FailPageContent => ({
    picture: Images.icon_splash_maintenance(),
    title: info.heading || text('label_underMaintenance'),
    description: info.message || text('label_underMaintenanceDesc'),
    button: button(info),
  });

/** The middleware's configuration words the request for an update. */
const update = (kind: 'HARD' | 'SOFT') => (): FailPageContent => {
  const code = `${Platform.OS === 'ios' ? 'IOS' : 'AOS'}_${kind}_MESSAGE`;
  return {
    picture: Images.icon_splash_force_update(),
    title: MessageCatalogue.getHeader(code) || text('label_forceUpdate'),
    description: MessageCatalogue.getMessage(code) || text('label_forceUpdateDesc'),
    button: MessageCatalogue.getButtonText(code) || text('button_upgradeNow'),
  };
};

const contents: Record<string, (info: MaintenanceInfo) => FailPageContent> = {
  [SPLASH_FAIL_PAGE_TYPE_NO_NETWORK]: noNetwork,
  [ALL_PAGE_FAIL_TYPE_NO_NETWORK]: noNetwork,
  [SPLASH_FAIL_PAGE_TYPE_API_ERROR]: closed(() => text('button_connectAgain')),
  [SPLASH_FAIL_PAGE_TYPE_MAINTENANCE]: closed((info) =>
    info.landing ? info.buttonText || text('button_shopOnWebsite') : text('button_connectAgain'),
  ),
  [SPLASH_FAIL_PAGE_TYPE_FORCE_UPDATE]: update('HARD'),
  [SPLASH_FAIL_PAGE_TYPE_SOFT_UPDATE]: update('SOFT'),
};

/** What the page says, by its type. */
export function failPageContent(pageType: string, info: MaintenanceInfo = {}): FailPageContent {
  const content = contents[pageType];
  return content ? content(info) : { picture: Images.icon_tolvaryLogo(), title: '', description: '', button: '' };
}
