import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { ChoiceRow } from '@/ui/inputs/RadioRows';
import { Divider } from '@/ui/layout/Divider';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import { offeredMethods, type RecoveryMethod } from '../recovery/recovery-methods';

/** The first page of a password recovery: the choice of a method. */
export default function ForgetPasswordPage() {
  const [methods] = useState(offeredMethods);
  const [chosen, setChosen] = useState<RecoveryMethod>();
  const question = I18n.translate('forget_password_label_select_way_message');
  return (
    <Screen
      title={I18n.translate('forget_password_title')}
      isEmpty={methods.length === 0}
      empty={{ text: I18n.translate('forgetPassword_no_way') }}
      button={{
        label: I18n.translate('forget_password_button_continue'),
        disabled: !chosen,
        onPress: () => chosen?.open(),
      }}
    >
      <CustomText variant="bodyLarge" style={styles.question}>
        {question}
      </CustomText>
      <View role="radiogroup" aria-label={question}>
        {methods.map((method, at) => (
          <Fragment key={method.textKey}>
            {at > 0 && <Divider kind="inset" />}
            <ChoiceRow
              row={{ display: I18n.translate(method.textKey) }}
              look="mark"
              isChosen={method === chosen}
              onPress={() => setChosen(method === chosen ? undefined : method)}
            />
          </Fragment>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ question: { padding: Spacing.base } });
