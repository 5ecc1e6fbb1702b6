import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { CmsComponent } from '@/records/cms';
import { HtmlFrame } from '@/ui/html/HtmlFrame';

/** A block of the landing page that explains the programme, in the bank's own markup. */
export function FeaturesModule({ data: { content } }: { data: CmsComponent }) {
  if (!content) return null;
  const style = MessageCatalogue.getMessage('bankPromotion.landingFeaturesStyle');
  return (
    <HtmlFrame
      testID="bank-features"
      aria-label={I18n.translate('bankPromotion_landing_title')}
      html={`${MessageCatalogue.getMessage('bankPromotion.landingFeaturesStyleFontLink')}\n${content}`}
      customStyle={`* { font-family: 'Rubik', sans-serif; } ${style}`}
    />
  );
}
