import { randomUUID } from 'node:crypto';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { notFound, Refusal } from '../refusal';
import { price } from '../shop/markets';
import { isoTime } from '../shop/prices';
import { storesOf } from '../shop/stores';
import { addressesIn } from '../state/members';

export function memberAddresses(call: Call) {
  const [store] = storesOf(call.market.id);
  return addressesIn(signedIn(call), call.market, store?.district ?? '');
}

function profile(call: Call) {
  const member = signedIn(call);
  const cardType = { elite: 'TolvaryElite', member: 'Tolvary', eshopper: undefined }[member.group];
  return {
    uid: member.uid,
    name: `${member.firstName} ${member.lastName}`,
    firstName: member.firstName,
    lastName: member.lastName,
    displayUid: member.email,
    mobileNumber: member.mobile,
    mobileNumberCountryCode: call.market.dialCode,
    userGroups: [{ uid: member.group, crmSegmentCodes: [] }],
    loyaltyInformation: { memberNumber: member.number, cardNumber: member.number, cardType, cardStatus: 'ACTIVE' },
    defaultAddress: { ...memberAddresses(call)[0], email: member.email },
  };
}

function findAddress(call: Call) {
  const address = memberAddresses(call).find(({ id }) => id === call.path.addressId);
  if (!address) throw notFound('Address');
  return address;
}

function createAddress(call: Call) {
  const address = { ...(call.body.address ?? call.body), id: randomUUID() };
  address.country ??= { isocode: call.market.country };
  signedIn(call).addresses.push(address);
  return address;
}

const pointsPerDollar = 200;

export const memberCalls: Calls = {
  getUsersUserIdAPI: profile,
  getCustomergroupsAPI: (call) => ({ userGroups: profile(call).userGroups }),
  getTempCustomerProfile: profile,
  patchUsersUserIdAPI(call) {
    const { firstName, lastName, mobileNumber } = call.body;
    Object.assign(signedIn(call), { ...(firstName && { firstName }), ...(lastName && { lastName }) });
    if (mobileNumber) signedIn(call).mobile = mobileNumber;
    return profile(call);
  },
  changePasswordAPI(call) {
    const member = signedIn(call);
    if (call.body.old !== member.password) throw new Refusal('E130001', 'The old password is not right');
    member.password = call.body.new;
    return {};
  },
  userUserIdIsShowUpdateMobile: () => ({ showUpdateMobile: false }),
  updateMobileLastActiveAPI: () => ({}),
  getHashedId: (call) => ({ hashedId: `hash-${signedIn(call).uid}` }),
  getSubClub: (call) => ({
    hashedId: `hash-${signedIn(call).uid}`,
    maskedCustomerName: `${signedIn(call).firstName} ***`,
  }),
  profileImageListAPI: () => ({}),
  profileImageUpdateAPI: ({ body }) => ({ image: body.image }),
  loyaltyAttributesAPI: (call) => profile(call).loyaltyInformation,

  getAddressesAPI: (call) => ({ addresses: memberAddresses(call) }),
  addressesBillingAPI: (call) => ({ addresses: memberAddresses(call) }),
  getAddressesAddressIdAPI: findAddress,
  postAddressesAPI: createAddress,
  createInvisibleAddress: createAddress,
  patchAddressesAddressIdAPI(call) {
    const { shippingAddress, defaultAddress, ...changes } = call.body;
    const address = Object.assign(findAddress(call), changes, { id: call.path.addressId });
    if (defaultAddress) for (const one of memberAddresses(call)) one.isDefaultShippingAddress = one === address;
    return address;
  },
  deleteAddressesAddressIdAPI(call) {
    const address = findAddress(call);
    const member = signedIn(call);
    member.addresses = member.addresses.filter((one) => one !== address);
    return {};
  },
  getLastusedAddress: (call) => memberAddresses(call)[0],
  getLastusedBillingAddress: (call) => memberAddresses(call)[0],

  usersUserIdMemberPointBalanceAPI(call) {
    const { points } = signedIn(call);
    const worth = (amount: number) => price(call.market, (amount / pointsPerDollar) * call.market.rate);
    const soon = Math.round(points * 0.2);
    const day = (days: number) => isoTime(call.shop.now().getTime() + days * 86_400_000);
    return {
      pointBalanceInformation: {
        overallPointsBalance: points,
        overallAllowRedeemMoney: worth(points),
        entries: [
          { pointsBalance: soon, expirationDate: day(40), allowRedeemMoney: worth(soon) },
          { pointsBalance: points - soon, expirationDate: day(400), allowRedeemMoney: worth(points - soon) },
        ],
      },
    };
  },
  getUsersUserIdMemberPointTransactionsApi: () => ({ entries: [] }),
};
