import { confirmPassword, findAccount, hasNumber, ownerOfMobile, setPassword } from '../../accounts/credentials';
import { sendCode } from '../../accounts/one-time-codes';
import { resetPassword, sendResetLink } from '../../accounts/password-reset';
import { changeProfile } from '../../accounts/profile';
import { Bare, type Call, type Calls } from '../../call';
import { signedIn } from '../../owner';
import { notFound } from '../../refusal';

function changePassword(call: Call) {
  confirmPassword(signedIn(call), call.body.old);
  setPassword(signedIn(call), call.body.new);
  return {};
}

/** Of a date of birth. The app asks for no more, and sends the month's first day. */
const yearAndMonth = (date: unknown) => String(date ?? '').slice(0, 7);

function byMemberInfo(call: Call) {
  const { memberNumber, mobile, dateOfBirth } = call.body.data ?? {};
  const member = call.shop.members.find((one) => hasNumber(one, memberNumber));
  const isRight =
    yearAndMonth(member?.dateOfBirth) === yearAndMonth(dateOfBirth) &&
    ownerOfMobile(call, mobile, member?.countryCode) === member;
  return dateOfBirth && isRight ? member : undefined;
}

export const passwordCalls = {
  changePasswordAPI: changePassword,
  passwordAPI: changePassword,
  loginAPI(call) {
    confirmPassword(signedIn(call), call.body.password);
    changeProfile(call, { email: call.body.newLogin ?? '' });
    return {};
  },
  forgottenpasswordtokensAPI(call) {
    const { method = '' } = call.path;
    if (!['email', 'mobile', 'memberInfo'].includes(method)) throw notFound(`Recovery by ${method}`);
    const member = method === 'memberInfo' ? byMemberInfo(call) : findAccount(call, call.body.data);
    sendResetLink(call, member, method === 'mobile' ? 'SMS' : 'EMAIL');
    return {};
  },
  resetpasswordAPI(call) {
    const { token, newPassword } = call.body.resetPasswordWsDTO ?? call.body;
    resetPassword(call, token, newPassword);
    return {};
  },
  requestOtpPassphrase: (call) => new Bare(sendCode(call, call.body)),
  requestRegisterOtpPassphrase: (call) => sendCode(call, call.body),
} satisfies Calls;
