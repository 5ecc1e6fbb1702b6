/*
 * Drives the member form from the page's button to the saved details. `next` submits the form when
 * its number still needs a code, and otherwise saves at once; `checkCode` has the code accepted,
 * keeps the proof and then saves through the same `save`. The outcome goes to `onSubmitted`, and
 * navigation happens only while the page is in front. If the backend refuses the card, the shopper
 * can try other details or order without it.
 */
import { useState } from 'react';
import { Dialogs } from '@/alerts/dialogs';
import { messageOf } from '@/basics/outcome';
import { I18n } from '@/config/language/i18n';
import { FormViewConstants as C, FormViewHelpers, sendEntry, useForm, useFormState } from '@/features/dynamic-form';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { type MemberForm, refreshProfile, removeMemberCard } from './member-requests';
import { isSameNumber, type VerifiedNumber, withVerification } from './member-rules';

/**
 * Positions in `formData.steps`, also used to read values and to show errors on the right step.
 */
const DETAILS = 0;
const CODE = 1;
/** The details belong to somebody who already has a card. */
const CARD_REFUSED = 'R7D1024';

/** The steps from the filled form to the saved details: a changed number is verified by a one-time code first. */
export function useMemberForm(
  { formData, profile }: MemberForm,
  { cart, onSubmitted }: ParamsOf<'CheckoutMemberInfoPage'>,
  isInFront: () => boolean,
) {
  const form = useForm({ formData, defaultValues: profile });
  const [verified, setVerified] = useState<VerifiedNumber>();

  // A function, so that each call reads the number as it stands at that moment.
  const shownNumber = () => ({
    mobileNumber: form.value(C.FORM_VIEW_NAME_MOBILENUMBER, DETAILS),
    mobileNumberCountryCode: form.value(C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE, DETAILS),
  });
  // A number is proved if it equals the profile's or the last verified one. With 91234567 in the
  // profile, typing 91234568 asks for a code, and typing the old number again does not.
  const isUnproved = () => ![profile.defaultAddress, verified].some((known) => isSameNumber(known, shownNumber()));
  const needsCode = useFormState(form, ({ definition }) => definition !== undefined && isUnproved());

  async function orderWithoutCard() {
    await underOverlay(() => removeMemberCard(cart));
    onSubmitted(false);
    // The card is gone by now either way, but a shopper who has left the page is not pulled to
    // another one.
    if (!isInFront()) return;
    NavigationService.goBack();
    // The rows of the checkout and their content depended on the card.
    NavigationService.replace('CheckoutMain');
  }

  // True means that the dialog has taken over the error; `save` then shows no message in the form.
  function offerWayOut(error: unknown): boolean {
    if (FormViewHelpers.getMsgCodeFromError(error) !== CARD_REFUSED) return false;
    Dialogs.showApiError(messageOf(error), {
      leftBtnTxt: I18n.translate('checkout_member_buy_next'),
      rightBtnTxt: I18n.translate('checkout_member_try_other'),
      onLeftBtnPress: orderWithoutCard,
    });
    return true;
  }

  async function save(proof: VerifiedNumber | undefined) {
    const lastStep = (formData.steps?.length ?? 1) - 1;
    const [, whole] = FormViewHelpers.getStepData(form.definition, lastStep);
    try {
      if (!whole?.api) throw new Error('The form names no link');
      await underOverlay(async () => {
        await sendEntry({ ...whole, params: withVerification(whole.params ?? {}, shownNumber(), proof) });
        await refreshProfile(profile.defaultAddress?.email, form.value(C.FORM_VIEW_NAME_EMAIL, DETAILS));
      });
    } catch (error) {
      // A refusal may concern the code, which expires; after a lost connection it is still valid.
      if (FormViewHelpers.getMsgCodeFromError(error)) setVerified(undefined);
      if (!offerWayOut(error)) form.showRefusal(error, DETAILS);
      return;
    }
    // Reached once the details are accepted. `refreshProfile` swallows failed requests, so these
    // do not make saved details look refused.
    onSubmitted(true);
    if (isInFront()) NavigationService.goBack();
  }

  /** The page's button. Once a step is accepted, the code sheet opens. */
  const next = useOneAtATime(async () => {
    // After a lost connection `verified` is still set, so the next press saves again without a new
    // code.
    if (isUnproved()) await form.submit({ onRefusal: offerWayOut });
    else if (form.check(DETAILS)) await save(verified);
  });

  async function checkCode() {
    if (!form.check(CODE)) return;
    const { token = '', target = '' } = form.store.state.otp ?? {};
    // The code may be in either field; the first that is not empty counts.
    const passphrase = form.value(C.FORM_VIEW_NAME_PASSPHRASE, CODE) || form.value(C.FORM_VIEW_NAME_OTP_VERIFY, CODE);
    // Ties the code to the number shown now. If that is edited later, `isSameNumber` fails and the
    // code is no longer sent.
    const proof = { ...shownNumber(), otpVerify: { passphrase, target, token } };
    try {
      await sendEntry({ api: formData.steps?.[CODE]?.submit, params: { otpVerify: proof.otpVerify } });
    } catch (error) {
      // A refused code leaves the sheet on its step, before any details have been sent.
      return form.showRefusal(error, CODE);
    }
    setVerified(proof);
    // Comes before saving, because `save` shows a refusal on the details step.
    form.goToStep(DETAILS);
    // The proof is handed over directly: `verified` in this closure keeps its old value until the
    // next render.
    await save(proof);
  }

  return { form, needsCode, next, checkCode };
}
