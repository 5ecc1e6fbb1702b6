/*
 * Offers four regions as radio buttons and keeps the position of the chosen one in the page's own
 * state.
 */
import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import { RadioButtonGroupWithText } from '@/ui/inputs/RadioButtonGroupWithText';
import { Screen } from '@/ui/layout/Screen';

/**
 * Ids count from 1 and positions from 0: Macao has the id '2' at position 1.
 */
const LanguageList = ['Hong Kong', 'Macao', 'Singapore', 'Taiwan'].map((value, index) => ({
  id: String(index + 1),
  value,
  display: value,
}));

/** A trial of the list of regions: the choice is not stored. */
export default function DeliverySelection() {
  // No entry has the position -1, so nothing is chosen at first.
  const [selectedIndex, setSelectedIndex] = useState(-1);
  return (
    <Screen title="Delivery" scrolls={false} button={{ label: I18n.translate('common_confirm_upper') }}>
      <RadioButtonGroupWithText
        dataList={LanguageList}
        typeValue="delivery"
        selectedIndex={selectedIndex}
        clickAction={setSelectedIndex}
      />
    </Screen>
  );
}
