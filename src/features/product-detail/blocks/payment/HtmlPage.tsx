import { I18n } from '@/config/language/i18n';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Screen } from '@/ui/layout/Screen';
import type { Load } from '@/ui/states/page-load';
import { frameStyle } from '../description/frame-style';

interface Props {
  title: string;
  /** What the text is about, for screen readers, on a page whose bar has no title. */
  name?: string;
  html: string | undefined;
  load?: Load;
  onLinkPress?: (url: string) => void;
}

/** A page that is one text of the shop's editors. */
export const HtmlPage = ({ title, name = title, html, load, onLinkPress }: Props) => (
  <Screen title={title} load={load} isPadded isEmpty={!html} empty={{ title: I18n.translate('pdp_details_empty') }}>
    <HtmlFrame html={html} aria-label={name} customStyle={frameStyle()} onLinkPress={onLinkPress} />
  </Screen>
);
