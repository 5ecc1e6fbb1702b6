import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { IconButton } from '@/ui/buttons/IconButton';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';

/** Says why the shopper is asked, until they close it. */
export function Notice() {
  const [isShown, setShown] = useState(true);
  if (!isShown) return null;
  return (
    <View style={styles.notice}>
      <CustomText {...TestIds.testID(TestIds.deliveryTextWarming)} variant="caption" style={styles.text}>
        {I18n.translate('express_mode_select_store_label_topDesc')}
      </CustomText>
      <IconButton
        icon={Images.icon_close()}
        label={I18n.translate('ui_button_close')}
        testId={TestIds.deliveryBtnClose}
        onPress={() => setShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    paddingLeft: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Palette.warningTint,
  },
  text: { flex: 1, paddingVertical: Spacing.smaller },
});
