import type { ScreenNavigation } from '@/navigation/routes';
import type { LayoutTarget } from '@/records/home-layout';
import type { HomeComponentType } from './home-component-type';

/** What a module tells of a press: the pressed item's `targetConfig` and where it stands. */
export interface PressRecord extends LayoutTarget {
  componentId: HomeComponentType;
  /** Title of the page that opens. */
  title?: string;
  /** Place of the item in its module. */
  index?: number;
  /** The press is reported under this name; without one the module reports it itself. */
  eventName?: string;
}

/** What the home adds to the settings that a module has in the layout. Other pages may leave all of it out. */
export interface HomeSettings {
  /** Reports the press and follows the item's link. */
  onPress?: (press: PressRecord) => void;
  /** The middleware's code of the shown language: the key of every text and picture (`CmsLangHelper`). */
  lang?: string;
  /** Names this use of the module in reports; some modules choose their form by it. */
  tvyComponentId?: string;
  /** Names the recommendations of a product strip. */
  insiderKeyType?: string;
  marginLeftRight?: number;
  marginUpDown?: number;
  /** Switches between the standard and the express home; the express entry alone gets it. */
  onHomePageModeChange?: () => void;
}

/** What each home module is given; `Settings` are those that the layout holds for it, any of which may be missing. */
export interface HomeModuleProps<Settings extends object = object> {
  config: Partial<Settings> & HomeSettings;
  navigation?: ScreenNavigation;
}
