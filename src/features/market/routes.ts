import type { LanguageRecord } from '@/records/app-config';
import type { BaseSite } from '@/records/store';

declare module '@/navigation/routes' {
  interface Routes {
    RegionConfirm: { skipBuConfig?: boolean } | undefined;
    Select_Regions: {
      regions: BaseSite[];
      selectedIndex?: number;
      /** Called once the market is set up. If the list has no back button, this opens the next page. */
      onSelected(site: BaseSite): Promise<void> | undefined;
      hideBackButton?: boolean;
    };
    Select_Regions_language: {
      languages: LanguageRecord[];
      /** Its index in `languages`; -1 for none. */
      selectedIndex: number;
      /** After a change the settings open. */
      isFromSetting?: boolean;
      /** Called at every press on a language. */
      onSelectedLang?(index: number): void;
    };
    SettingStore: undefined;
  }
}
