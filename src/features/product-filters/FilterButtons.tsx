import { Keyboard, StyleSheet, TextInput } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { itemCountText } from '@/rules/product-list/item-count';
import { DockedFoot } from '@/ui/layout/DockedFoot';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Typography } from '@/ui/tokens/design-tokens';

interface Props {
  reset: string;
  apply: string;
  /** The number of products that will be shown. */
  count?: number;
  /** The last choice got no answer. */
  hasFailed?: boolean;
  onReset: () => void;
  onApply: () => void;
}

/**
 * A hardware keyboard is not visible, but the field has the focus. Browsers lack the function: there the press itself has
 * taken the focus from the field.
 */
const isTyping = () => Keyboard.isVisible() || Boolean(TextInput.State.currentlyFocusedInput?.());

/** A bound that is still being typed is searched when its field is left: only then is it applied, or reset. */
function afterTyping(press: () => void): void {
  if (isTyping()) {
    Keyboard.dismiss();
    setTimeout(afterTyping, 50, press);
  } else press();
}

/** The foot of a filter panel. */
export const FilterButtons = ({ reset, apply, count, hasFailed, onReset, onApply }: Props) => (
  <DockedFoot
    footer={
      hasFailed && (
        <CustomText role="alert" variant="caption" color="error" style={styles.failure}>
          {I18n.translate('plp_filter_failed')}
        </CustomText>
      )
    }
    button={{
      label: count === undefined ? apply : `${apply}\n${itemCountText(count)}`,
      testId: TestIds.plpBtnFilterApply,
      onPress: () => afterTyping(onApply),
      labelStyle: count !== undefined && styles.twoLines,
      secondary: { label: reset, testId: TestIds.plpBtnFilterReset, onPress: () => afterTyping(onReset) },
    }}
  />
);

const styles = StyleSheet.create({
  failure: { textAlign: 'center' },
  twoLines: { fontSize: Typography.zeplin.font14, lineHeight: Typography.zeplin.font14 * 1.3 },
});
