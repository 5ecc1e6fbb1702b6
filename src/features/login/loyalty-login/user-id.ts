import { marketFacts } from '@/config/market-facts';
import { accountNameOf, hasCountryCode } from '@/config/mobile-number';
import { FormViewConstants as C, type FormModel } from '@/features/dynamic-form';

const longestHongKongNumber = 8;

/** Anything but 6 to 11 digits counts as an e-mail address, and so does a number with the code of another country. */
const isMobileNumber = (userId: string) => /^\d{6,11}$/.test(userId) && !hasCountryCode(userId);

/** The typed user id; a mobile number without blanks and the market's own code. */
export const userIdIn = (form: FormModel, name: string): string =>
  accountNameOf(form.value(name), marketFacts().callingCode);

/** The user id in the sign-in server's format: "+852-61234500" for a mobile number. */
export const fullUserId = (userId: string, countryCode: string): string =>
  isMobileNumber(userId) && countryCode ? `+${countryCode.replace(/^\+/, '')}-${userId}` : userId;

/** Adapts the user id field to a Hong Kong number, a mainland number or an address, by its content. */
export function followUserId(form: FormModel): void {
  const name = C.FORM_VIEW_NAME_MOBILENUMBER;
  const { placeholderEmail, placeholderMobile, constraintsEmail, constraintsMobile } = form.field(name) ?? {};
  const userId = userIdIn(form, name);
  if (!isMobileNumber(userId)) {
    const asAddress = { placeholder: placeholderEmail, constraints: constraintsEmail };
    form.changeField(name, { ...asAddress, displayPrefix: false, arrSelected: '' });
    return;
  }
  const code = userId.length <= longestHongKongNumber ? '852' : '86';
  const asNumber = { placeholder: placeholderMobile, constraints: constraintsMobile };
  form.changeField(C.FORM_VIEW_NAME_MOBILE_NUMBER_COUNTRY_CODE, { defaultValue: code, inputValue: code });
  form.changeField(name, { ...asNumber, displayPrefix: true, arrSelected: [`+${code}`] });
}
