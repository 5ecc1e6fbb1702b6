import { FaEventLog } from '@/analytics/fa-event-log';
import { I18n } from '@/config/language/i18n';
import type { MemberType } from '@/session/member-session';
import type { RootState } from '@/store/root-reducer';
import type { Icon } from '@/ui/pictures/compose';

export interface MenuEntry {
  /** The key of its text. */
  label: string;
  icon: Icon;
  /** By default always. */
  isShown?(memberType: MemberType, state: RootState): unknown;
  badge?(state: RootState): number | undefined;
  /** Called with the entry's text, as the title of a web page. A press is reported unless it returns `false`. */
  open(title: string): unknown;
  /** Not reported to analytics. */
  isUnreported?: boolean;
}

export interface MenuBlock {
  title: string;
  /** Reports the presses on its entries. */
  event?: string;
  /** Draws the icons on discs. */
  isRound?: boolean;
  entries: MenuEntry[];
}

export const shownEntries = ({ entries }: MenuBlock, memberType: MemberType, state: RootState): MenuEntry[] =>
  entries.filter(({ isShown }) => !isShown || isShown(memberType, state));

export function pressEntry({ event }: MenuBlock, entry: MenuEntry): void {
  const iconName = I18n.translate(entry.label);
  if (entry.open(iconName) !== false && event && !entry.isUnreported) FaEventLog.sendFAEventLog(event, { iconName });
}

export const badgeText = (count = 0): string => (count > 99 ? '99+' : String(count || ''));
