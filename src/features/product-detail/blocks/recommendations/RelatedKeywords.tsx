import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NununiHelper, nununiClickEventFromStatus, nununiClickEventToStatus } from '@/features/product-lists';
import { NavigationService } from '@/navigation/navigation-service';
import { Chip, ChipGroup } from '@/ui/inputs/Chip';
import { SectionHeading } from '@/ui/text/SectionHeading';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';

function onRelatedKeywordsSearch(variantCode: string, tag: string): void {
  const from = nununiClickEventFromStatus.Awoo_PDP_click_from;
  NununiHelper.sendClickNununiTagLog(variantCode, tag, from, nununiClickEventToStatus.Awoo_Page_to);
  NavigationService.push('nununi_landing_page', { nununiSelectedTag: tag, isAwooNununi: true });
}

/** The outside tag service's tags of the product. Each opens its page. */
export function RelatedKeywords({ page: { extras, variantCode } }: BlockProps) {
  const title = I18n.translate('pdp_label_relatedKeywords');
  return (
    <Block style={styles.block}>
      <SectionHeading title={title} />
      <ChipGroup role="group" aria-label={title}>
        {extras.relatedKeywords?.map((tag) => (
          <Chip key={tag} label={tag} onPress={() => onRelatedKeywordsSearch(variantCode, tag)} />
        ))}
      </ChipGroup>
    </Block>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacing.smaller } });
