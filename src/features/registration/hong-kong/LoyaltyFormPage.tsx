import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { type FormModel, FormView, useFormState } from '@/features/dynamic-form';
import { Screen } from '@/ui/layout/Screen';
import { CustomText } from '@/ui/text/CustomText';
import { Spacing } from '@/ui/tokens/design-tokens';
import type { Verification } from './use-verification';

interface Props {
  testID: string;
  titleKey?: string;
  buttonKey?: string;
  form: FormModel;
  verification?: Verification;
  onSubmit(): unknown;
  /** Shown above the form. */
  children?: ReactNode;
}

/** The page of every form of Hong Kong's loyalty programme. */
export function LoyaltyFormPage(props: Props) {
  const { titleKey, buttonKey = 'tempCustomerRegistrationForm_continue', form, verification } = props;
  const isReady = useFormState(form, (state) => state.status === 'ready');
  const submit = () => void props.onSubmit();
  return (
    <Screen
      testID={props.testID}
      title={titleKey ? I18n.translate(titleKey) : ''}
      button={isReady && { label: I18n.translate(buttonKey), onPress: submit }}
      overlay={verification?.sheet}
    >
      {props.children}
      {isReady && (
        <CustomText variant="caption" color="textMuted" style={styles.note}>
          {I18n.translate('myAccount_linkCardSignUp_label_mandatoryField')}
        </CustomText>
      )}
      <FormView key={form.options.formId} form={form} onSubmit={submit} onRightBtnSelect={verification?.requestCode} />
    </Screen>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: Spacing.base, paddingTop: Spacing.base } });
