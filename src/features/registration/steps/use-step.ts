import { useEffect } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { FormViewConstants as C, type FormModel, FormViewHelpers, sendEntry, useForm } from '@/features/dynamic-form';
import { NavigationService } from '@/navigation/navigation-service';
import type { FormDefinition, FormStepReply } from '@/records/form';
import type { RegistrationRouteParams } from '../routes';
import { registrationMessage, showRegistrationFailure } from './failures';
import { CODE_PAGE } from './pages';

interface StepOptions {
  defaultValues?: object;
  /** Runs before the fields are first rendered. */
  onReady?(form: FormModel): void;
  onChange?(): void;
  /** Returns to the page of the one-time code, if it is not the usual one. */
  backToCode?(): void;
}

const backToCodePage = () => NavigationService.navigationRef.current?.navigate(CODE_PAGE as never);

/** One step of a registration form on a separate page. Each page has its own copy of the form, and passes it on. */
export function useStep(
  params: RegistrationRouteParams & { formdata: FormDefinition; formStep: number },
  { defaultValues, onReady, onChange, backToCode = backToCodePage }: StepOptions = {},
) {
  const { formdata, formStep: step, signType, inviteCode, screenName, onLeave } = params;
  const form: FormModel = useForm({
    formData: formdata,
    nowStep: step,
    defaultValues,
    onChange,
    onFormInitSuccess: () => onReady?.(form),
  });
  const current = () => form.definition ?? formdata;

  useEffect(() => () => form.definition && onLeave?.(form.definition), [form, onLeave]);

  function keepLaterSteps(later: FormDefinition): void {
    later.steps?.forEach(({ fields = [] }, at) => {
      if (at > step) form.store.changeFields(at, () => fields);
    });
  }

  return {
    form,
    current,

    /** Has the backend validate the step. */
    send: (): Promise<FormStepReply> => sendEntry(FormViewHelpers.getStepData(current(), step)[0]),

    /** The parameters of the page that shows `formStep`. */
    onward: (formStep = step + 1) => ({
      formdata: current(),
      formStep,
      signType,
      inviteCode,
      screenName,
      onLeave: keepLaterSteps,
    }),

    /**
     * Shows an error at its field. One about a previous page is shown in a dialog, and an expired code is requested
     * again.
     */
    showRefusal(failure: unknown, title?: string): void {
      if (registrationMessage(failure) === 'internal_server_error') {
        showRegistrationFailure(failure);
        return;
      }
      form.showRefusal(failure, step, title);
      if (form.nowStep === step) return;
      const isAboutCode = form.field(C.FORM_VIEW_NAME_PASSPHRASE) !== undefined;
      form.goToStep(step);
      Dialogs.showApiError(registrationMessage(failure), isAboutCode ? { onOneBtnPress: backToCode } : {});
    },

    /**
     * Whether the step is valid. Otherwise its errors are shown at their fields, and a dialog says so; with `namesError`
     * it repeats the first one.
     */
    confirm({ namesError = false } = {}): boolean {
      if (form.check(step)) return true;
      const fields = FormViewHelpers.fieldsOf(current(), step);
      const isMobileWrong =
        namesError &&
        form.value(C.FORM_VIEW_NAME_MOBILENUMBER) &&
        FormViewHelpers.getErrMsgForField(current(), step, C.FORM_VIEW_NAME_MOBILENUMBER);
      const isUntouched = !fields.some(({ type, inputValue }) => type === C.FORM_VIEW_TYPE_TEXT && inputValue);
      const [error] = FormViewHelpers.getAllFieldErrorMessage(fields);
      const namesField = namesError && error;
      if (!namesField && !FormViewHelpers.isTNCSelected(fields)) Dialogs.showLocal('remain_term_conditions');
      else if (isMobileWrong) Dialogs.showLocal('register_form_mobileError');
      else if (isUntouched) Dialogs.showLocal('register_form_empty_error');
      else if (namesError) Dialogs.showApiError(error);
      else Dialogs.showLocal('check_field_valid_message');
      return false;
    },
  };
}

export type Step = ReturnType<typeof useStep>;
