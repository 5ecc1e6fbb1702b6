import { useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { ScreenProps } from '@/navigation/routes';
import { Input } from '@/ui/inputs/Input';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';

/** Asks for the name of a card that was just bound to one-click pay. */
export default function TolvarypayCardNamePage({ route: { params } }: ScreenProps<'TolvarypayCardNamePage'>) {
  const [typed, setTyped] = useState('');
  const name = typed.trim();
  const submit = () => name && params.onClickBottomButton(name);
  return (
    <Screen
      title={I18n.translate('tolvaryPay_cardName_title')}
      isPadded
      button={{ label: I18n.translate('tolvaryPay_button_next'), disabled: !name, onPress: submit }}
    >
      <CustomText variant="body">
        {I18n.translate(params.isFirstCard ? 'tolvaryPay_cardName_textFirst' : 'tolvaryPay_cardName_text')}
      </CustomText>
      <Input
        label={I18n.translate('tolvaryPay_cardName_label')}
        maxLength={30}
        value={typed}
        onChange={setTyped}
        onSubmitEditing={submit}
      />
    </Screen>
  );
}
