import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { marketFacts } from '@/config/market-facts';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { CustomText } from '../text/CustomText';
import { Spacing } from '../tokens/design-tokens';

export interface RuleResult {
  isSuccess: boolean;
  type?: string;
  /** The code of the rule's text in the message catalogue, unless `text` is given. */
  msgCode?: string;
  text?: string;
}

/** The usual rules for a new password. */
export const passwordRules = (password: string, size: number): RuleResult[] => [
  { text: I18n.translate('input_rule_length', { size }), isSuccess: password.length >= size },
  { text: I18n.translate('input_rule_digit'), isSuccess: /\d/.test(password) },
  { text: I18n.translate('input_rule_capital'), isSuccess: /[A-Z]/.test(password) },
  { text: I18n.translate('input_rule_symbol'), isSuccess: /[!-/:-@[-`{-~]/.test(password) },
];

const unlistedInShort = ['R7N0053', 'R7M0021', 'R7N0064', 'R7N0025'];
const isListed = ({ type, msgCode = '' }: RuleResult) =>
  !(type === 'required' && unlistedInShort.includes(msgCode) && marketFacts().shortensRuleList);

/** Rules that are ticked off while the shopper types. */
export const RuleChecklist = ({ rules }: { rules: RuleResult[] }) => (
  <View role="list" style={styles.list}>
    {rules.filter(isListed).map(({ isSuccess, msgCode, text = MessageCatalogue.getMessage(`RC_${msgCode}`, true) }) => (
      <View key={text} role="listitem" style={styles.row}>
        <View role="img" aria-label={I18n.translate(isSuccess ? 'input_rule_met' : 'input_rule_not_met')}>
          <AppImage
            source={isSuccess ? Images.icon_passwork_fill() : Images.icon_passwork_unfill()}
            style={styles.tick}
          />
        </View>
        <CustomText variant="caption" color={isSuccess ? 'text' : 'textMuted'} style={styles.text}>
          {text}
        </CustomText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: Spacing.smallest, paddingBottom: Spacing.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.smaller },
  tick: { width: 16, height: 16 },
  text: { flex: 1 },
});
