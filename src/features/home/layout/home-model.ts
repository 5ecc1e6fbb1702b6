import type { AppDecorateTab, HomeModuleConfig } from '@/records/home-layout';
import { Colors } from '@/ui/tokens/design-tokens';

/** A tab of the home as the page draws it. */
export interface HomeTabInfo {
  /** Its index, as text. */
  key: string;
  title: string;
  bgColor: string;
  tabBgColor: string;
  tabTextColor: string;
  selectedTabTextColor: string;
  configJson: HomeModuleConfig[];
}

/**
 * The modules of a tab; an invalid text gives none, and the other tabs are still shown. Settings that are null count as
 * missing, so that the modules' defaults apply.
 */
function parseModules(text: string | undefined): HomeModuleConfig[] {
  try {
    const modules = JSON.parse(text || '[]', (_, value) => value ?? undefined);
    return Array.isArray(modules) ? modules : [];
  } catch {
    return [];
  }
}

function decode(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return '';
  }
}

/** One layout of the home, the standard or the express one. */
export class HomeModel {
  constructor(readonly data: AppDecorateTab[] | undefined) {}

  /** The index of the tab with that name; the first one for an unknown name. */
  getSelectedTabIndex(name: string): number {
    const wanted = decode(name);
    return Math.max(0, wanted ? (this.data ?? []).findIndex(({ templetName }) => templetName === wanted) : 0);
  }

  getTabInfoArr(): HomeTabInfo[] {
    return (this.data ?? []).map((tab, index) => ({
      key: String(index),
      title: tab.tabName ?? tab.templetName ?? '',
      bgColor: tab.decorateBgColor ?? this._getDefaultTabBg(),
      tabBgColor: tab.tabBgColor ?? this._getDefaultTabBg(),
      tabTextColor: tab.tabTextColor ?? this._getDefaultTabTextColor(),
      selectedTabTextColor: tab.selectedTabTextColor ?? this._getDefaultTabTextColor(),
      configJson: parseModules(tab.configJson),
    }));
  }

  _getDefaultTabBg = (): string => Colors.primary;
  _getDefaultTabTextColor = (): string => Colors.deepBlue;
}
