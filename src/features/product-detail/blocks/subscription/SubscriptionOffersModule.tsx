import { Platform, StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { HtmlFrame } from '@/ui/html/HtmlFrame';
import { Tag } from '@/ui/text/Tag';
import { Spacing } from '@/ui/tokens/design-tokens';
import { Block } from '../../layout/Block';
import type { BlockProps } from '../../page/types';
import { frameStyle } from '../description/frame-style';

/** The tag replaces the text's own title. */
const customStyle = `${frameStyle()} .title { display: none !important; } * { pointer-events: none; }`;

/** What the market offers its subscribers. */
export function SubscriptionOffersModule({ page }: BlockProps) {
  const html = page.extras.subscriptionOffersHtml;
  const title = I18n.translate('pdp_label_subscription_offers');
  return (
    <Block isJoined style={styles.block}>
      <Tag text={title} tone="softOffer" style={styles.tag} />
      {Platform.OS === 'ios' ? (
        <HtmlFrame html={html} aria-label={title} customStyle={customStyle} />
      ) : (
        <HtmlContentView source={html} />
      )}
    </Block>
  );
}

const styles = StyleSheet.create({ block: { gap: Spacing.smaller }, tag: { alignSelf: 'flex-start' } });
