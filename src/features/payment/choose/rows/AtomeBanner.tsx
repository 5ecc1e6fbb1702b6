import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { NavigationService } from '@/navigation/navigation-service';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Palette } from '@/ui/tokens/design-tokens';
import { atomeLinkTitle } from '../row-texts';
import type { ModeProps } from '../types';
import { modeLook } from './mode-look';
import { ChoiceRow, RowDetails } from './PaymentRow';

const look = `body { margin: 0; font-size: 12px; line-height: 1.45; color: ${Palette.textSecondary} }
p { margin: 0 0 4px } a { color: ${Palette.accent} }`;

function openTerms(url: string): void {
  if (!url.startsWith('http')) return;
  const title = atomeLinkTitle(url);
  NavigationService.push('Webview', { url, title: title ? I18n.translate(title) : '' });
}

/** Reserved for the usual text while it loads: the rows below must not move under a finger. */
const minHeight = 57;

/** Instalments, with the provider's own description and terms. */
export function AtomeBanner({ mode, sheet }: ModeProps) {
  const title = I18n.translate('pdp_atome_pay_title');
  const html = MessageCatalogue.getMessage('ATOME_CHECKOUT_DESCRIPTION_COMPONENT');
  return (
    <>
      <ChoiceRow label={title} icon={modeLook(mode, sheet.images).icon} press={{ mode }} sheet={sheet} />
      {!!html && (
        <RowDetails>
          <HtmlFrame
            aria-label={title}
            html={html}
            customStyle={look}
            onLinkPress={openTerms}
            style={{ minHeight, opacity: mode.dimmed ? 0.4 : 1 }}
          />
        </RowDetails>
      )}
    </>
  );
}
