import type { LanguageRecord } from '@/records/app-config';
import type { BaseSite } from '@/records/store';

declare module '@/navigation/routes' {
  interface Routes {
    RegionConfirm: { skipBuConfig?: boolean } | undefined;
    Select_Regions: {
      regions: BaseSite[];
      selectedIndex?: number;
      /** The list closes once the market is in place. Without a way back, it is this that leads on. */
      onSelected(site: BaseSite): Promise<void> | undefined;
      hideBackButton?: boolean;
    };
    Select_Regions_language: {
      languages: LanguageRecord[];
      /** Its place in `languages`; -1 for none. */
      selectedIndex: number;
      /** After a change the shopper is back in the settings. */
      isFromSetting?: boolean;
      /** Hears of every press on a language. */
      onSelectedLang?(index: number): void;
    };
    SettingStore: undefined;
  }
}
