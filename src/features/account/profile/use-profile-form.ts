import { useRef } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { isRefusal } from '@/basics/outcome';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { FormViewConstants as C, type FormModel, FormViewHelpers, useForm } from '@/features/dynamic-form';
import { type CodeOutcome, requestCode, useCodeEntry } from '@/features/login';
import { loadProfile, reloadProfile } from '@/flows/member-profile';
import { showFailure } from '@/flows/show-failure';
import type { OtpTokenInfo } from '@/records/form';
import type { userWsDTO } from '@/records/member';
import { underOverlay } from '@/store/under-overlay';
import { useOneTimeCode } from '@/ui/one-time-code/use-one-time-code';
import type { MobileNumber } from '../routes';
import { profileFormId } from './form-id';
import { saveProfile, validateStep } from './save-profile';

interface Options {
  /** With the e-mail address in plain text. */
  profile: userWsDTO;
  /** Replaces the profile's number, and is saved at once. */
  newMobile?: MobileNumber;
  close(): void;
}

/** The profile form from its first step, through the code that a new number needs, until it is saved. */
export function useProfileForm({ profile, newMobile, close }: Options) {
  const progress = useRef({ isChanged: false, isUnderWay: false }).current;
  const form: FormModel = useForm({
    formId: profileFormId(BuConfigFlags.getProfileFormId(), profile.userGroups),
    isDynamicFieldOptions: true,
    defaultValues: profile,
    loadLatest: loadProfile,
    onChange(_field, step) {
      progress.isChanged = true;
      if (step > 0) void entry.send();
    },
    onFormInitSuccess: () => newMobile && void saveNumber(newMobile),
  });

  const code = useOneTimeCode<OtpTokenInfo>(resend, { onSent: (otp) => form.setOtp(otp), onFailure: showFailure });
  const entry = useCodeEntry(form, send);

  function resend(): Promise<OtpTokenInfo> {
    const { otpAction: action = '', otpType: type = 'SMS' } = FormViewHelpers.getOtpRequestInfo(form.definition);
    const { target = '', countryCode } = form.store.state.otp ?? {};
    return requestCode(form.definition?.id ?? '', { action, type, target, countryCode });
  }

  function showStep(step: number, otp?: OtpTokenInfo): void {
    form.store.set({ otp: undefined, refusals: {} });
    entry.clearOutcome();
    code.reset();
    if (otp) {
      form.setOtp(otp, step);
      code.adopt(otp);
    }
    form.goToStep(step);
  }

  async function finish(): Promise<void> {
    try {
      await reloadProfile();
    } catch {
      // The code is used up. Another save needs none, and reloads again.
      showStep(0);
      Dialogs.showLocalWithTitle('formUpdate_success_title', 'myAccountDetail_saved_not_reloaded');
      return;
    }
    close();
    Dialogs.showLocalWithTitle('formUpdate_success_title', 'formUpdate_success_message');
  }

  async function send(): Promise<CodeOutcome> {
    const { nowStep } = form;
    if (!form.definition || progress.isUnderWay || !form.check()) return 'refused';
    progress.isUnderWay = true;
    // A refusal may have led back to the first step; the code of that attempt does not verify the next.
    const sentCode = nowStep > 0 ? form.store.state.otp : undefined;
    try {
      await underOverlay(async () => {
        await form.catchUp();
        const { definition = {} } = form;
        const { nextFormStepId, otpTokenResponse } = await validateStep(definition, nowStep, sentCode);
        const next = nextFormStepId ? FormViewHelpers.getNextStepIndexByStepId(definition.steps, nextFormStepId) : -1;
        if (definition.steps?.[next]) return showStep(next, otpTokenResponse);
        await saveProfile(definition, sentCode);
        await finish();
      });
      return 'accepted';
    } catch (failure) {
      form.showRefusal(failure, nowStep, I18n.translate('formUpdate_error_title'));
      return isRefusal(failure) ? 'refused' : 'unanswered';
    } finally {
      progress.isUnderWay = false;
    }
  }

  async function update(): Promise<void> {
    if (!progress.isChanged) return close();
    await form.store.lists.settled();
    await send();
  }

  function saveNumber({ prefix, number }: MobileNumber): Promise<void> {
    form.setValues({
      [C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE]: prefix.replace('+', ''),
      [C.FORM_VIEW_NAME_MOBILENUMBER]: number,
    });
    progress.isChanged = true;
    return update();
  }

  return { form, code, entry, update, stepBack: () => showStep(form.nowStep - 1) };
}

export type ProfileForm = ReturnType<typeof useProfileForm>;
