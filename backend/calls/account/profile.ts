import { beginLoyaltyForm } from '../../accounts/loyalty-tokens';
import { changeProfile, profileOf } from '../../accounts/profile';
import { openAccount } from '../../accounts/registration';
import { cartRecord } from '../../bag/record';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';

const pictureTypes = /^\.?(jpe?g|png|webp|heic)$/i;

const hashedId = (call: Call) => `hash-${signedIn(call).uid}`;

export const profileCalls = {
  postUsersAPI(call) {
    const { uid, email = uid, mobileNumber: mobile, firstName, lastName, password } = call.body.user ?? {};
    return profileOf({ ...call, member: openAccount(call, { email, mobile, firstName, lastName, password }) });
  },
  getUsersUserIdAPI(call) {
    if (signedIn(call).loginResultType) throw new Refusal('E130015', 'The membership is not complete');
    return profileOf(call);
  },
  getTempCustomerProfile(call) {
    const { loginResultType } = signedIn(call);
    if (!loginResultType) throw new Refusal('E404', 'Not a temporary customer');
    // A member without a linked card has no number with which to prefill the form.
    const card = loginResultType === 'QX1_BIND_CARD' && { loyaltyInformation: undefined };
    return { ...profileOf(call), ...card, loyaltyToken: beginLoyaltyForm(call, signedIn(call)), loginResultType };
  },
  patchUsersUserIdAPI(call) {
    changeProfile(call, call.body);
    return profileOf(call);
  },
  getCustomergroupsAPI: (call) => ({ userGroups: profileOf(call).userGroups }),
  userUserIdIsShowUpdateMobile: (call) => ({ showUpdateMobile: Boolean(signedIn(call).mustConfirmMobile) }),
  updateMobileLastActiveAPI(call) {
    signedIn(call);
    return {};
  },
  getHashedId: (call) => ({ hashedId: hashedId(call) }),
  getSubClub: (call) => ({ hashedId: hashedId(call), maskedCustomerName: `${signedIn(call).firstName} ***` }),

  profileImageListAPI: (call) => ({ image: signedIn(call).picture }),
  profileImageUpdateAPI(call) {
    const { image, fileExtension } = call.body;
    if (!/^[\w+/=\s]+$/.test(image ?? '') || !pictureTypes.test(fileExtension)) {
      throw new Refusal('E130016', 'This is not a picture');
    }
    const type = fileExtension.toLowerCase().replace('.', '').replace('jpg', 'jpeg');
    signedIn(call).picture = `data:image/${type};base64,${image}`;
    return { image: signedIn(call).picture };
  },

  getMembercartsAPI(call) {
    const { uid } = signedIn(call);
    const carts = call.shop.carts.filter(({ owner, market }) => owner === uid && market === call.market.id);
    return { carts: carts.map((cart) => cartRecord(call, cart)) };
  },
  loyaltyAttributesAPI: (call) => profileOf(call).loyaltyInformation,
  userIdLoyaltyAPI(call) {
    if (!signedIn(call).number) throw new Refusal('E404', 'The account has no card');
    changeProfile(call, call.body.updateLoyaltyInfoWsDTO);
    return profileOf(call).loyaltyInformation;
  },
} satisfies Calls;
