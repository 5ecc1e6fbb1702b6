import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { RadioButtonGroupWithText } from '@/ui/inputs/RadioButtonGroupWithText';
import { AppBar } from '@/ui/layout/AppBar';
import { CustomText } from '@/ui/text/CustomText';
import { Colors } from '@/ui/tokens/design-tokens';

const LanguageList = ['Hong Kong', 'Macao', 'Singapore', 'Taiwan'].map((value, index) => ({
  id: String(index + 1),
  value,
  display: value,
}));

/** A trial of the list of regions: nothing is kept of the choice. */
export default class DeliverySelection extends Component<object, { selectedIndex: number }> {
  override state = { selectedIndex: -1 };

  override render() {
    return (
      <View style={styles.page}>
        <AppBar title="Delivery" showBack />
        <View style={styles.content}>
          <RadioButtonGroupWithText
            dataList={LanguageList}
            typeValue="delivery"
            selectedIndex={this.state.selectedIndex}
            clickAction={(selectedIndex: number) => this.setState({ selectedIndex })}
          />
        </View>
        <CustomTouchableOpacity role="button" style={styles.button}>
          <CustomText style={styles.label}>{I18n.translate('common_confirm_upper')}</CustomText>
        </CustomTouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background.white },
  content: { flex: 1, margin: 10, borderTopLeftRadius: 24, borderTopRightRadius: 24 },
  button: {
    height: 40,
    margin: 20,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#11C0C0',
  },
  label: { color: Colors.white },
});
