import { MobileInput } from '@/ui/inputs/MobileInput';
import { lookOf } from './look';
import { type FieldWidgetProps, useFieldExtras } from './widget';

/** The loyalty sign-in's field accepts an e-mail address too, which may begin with digits: its page reads the number. */
const userIdKeyboard = {
  inputMode: 'email',
  autoComplete: 'username',
  autoCapitalize: 'none',
  autoCorrect: false,
  clean: (typed: string) => typed,
} as const;

export function MobileField(props: FieldWidgetProps) {
  const { field, value, countryCode, onChange, onBlur, onSubmitEditing, reloadOptions, ref } = props;
  const { onRightBtnSelect } = useFieldExtras();
  const codeField = countryCode?.field;
  // Screens set the flags of the get-code button on either of the two fields.
  const either = (flag: 'isEnableOTPBtn' | 'isLockRightBtn') => field[flag] || codeField?.[flag];
  return (
    <MobileInput
      {...lookOf(props)}
      {...(field.constraintsEmail && userIdKeyboard)}
      {...{ ref, value, onSubmitEditing, onRightBtnSelect }}
      placeholder={field.placeholder}
      digitOnly={field.digitOnly}
      showCleanButton={field.showCleanButton}
      displayPrefix={field.displayPrefix}
      disablePrefix={!codeField || codeField.readOnly}
      prefix={countryCode?.value || field.arrSelected?.[0] || ''}
      prefixData={codeField?.optionList}
      enableOTPBtn={either('isEnableOTPBtn')}
      isLockRightBtn={either('isLockRightBtn')}
      returnKeyType="next"
      onPressPrefix={reloadOptions}
      onPrefixChange={countryCode?.onChange}
      onMobileChange={onChange}
      onEndEditing={onBlur}
    />
  );
}
