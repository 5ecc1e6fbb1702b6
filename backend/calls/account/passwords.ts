import { confirmPassword, findAccount, setPassword } from '../../accounts/credentials';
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

function byMemberInfo({ shop, body }: Call) {
  const { memberNumber, mobile, dateOfBirth } = body.data ?? {};
  const member = shop.members.find((one) => one.memberNumber === memberNumber);
  return dateOfBirth && member?.dateOfBirth === dateOfBirth && member?.mobile === mobile ? member : undefined;
}

export const passwordCalls: Calls = {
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
};
