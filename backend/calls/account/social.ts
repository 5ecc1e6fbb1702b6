import { authenticate, findAccount, requireUsable } from '../../accounts/credentials';
import { addAccount } from '../../accounts/registration';
import { openSession, requireClient } from '../../accounts/sessions';
import { verifyIdentity } from '../../accounts/social-identities';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import type { Member, SocialLogin } from '../../state/members';

const ownerOf = ({ shop }: Call, { type, userId }: SocialLogin) =>
  shop.members.find(({ socialLogins }) => socialLogins.some((one) => one.type === type && one.userId === userId));

function link(member: Member, identity: SocialLogin): Member {
  member.socialLogins = [...member.socialLogins.filter(({ type }) => type !== identity.type), identity];
  return member;
}

/** Apple creates an account for every new user, Facebook only on request. */
function accountFor(call: Call, identity: SocialLogin): Member | undefined {
  const { body } = call;
  if (body.allowLinkAccount) {
    return link(authenticate(call, body.linkAccountUsername, body.linkAccountPassword), identity);
  }
  const isApple = identity.type === 'APPLE';
  if (isApple ? findAccount(call, identity.email) : !body.allowAutoCreate) return undefined;
  const [firstName = '', lastName = ''] = identity.username?.split(' ') ?? [];
  return addAccount(call, {
    email: body.autoCreateEmail || identity.email || (isApple ? `${identity.userId}@relay.example.com` : ''),
    firstName: body.autoCreateFirstName || firstName,
    lastName: body.autoCreateLastName || lastName,
    socialLogins: [identity],
  });
}

export const socialCalls = {
  postSocialMediaAPI(call) {
    requireClient(call);
    const identity = verifyIdentity(call.body);
    const member = ownerOf(call, identity) ?? accountFor(call, identity);
    if (!member) {
      const { email } = identity;
      return { existCustomer: false, existEmail: Boolean(findAccount(call, email)), socialMediaUser: { email } };
    }
    requireUsable(call, member);
    return { ...openSession(call, member), existCustomer: true };
  },
  postLinkSocialMediaAPI(call) {
    const member = signedIn(call);
    requireClient(call);
    const identity = verifyIdentity(call.body);
    if ((ownerOf(call, identity) ?? member) !== member) throw new Refusal('E130019', 'Linked to another account');
    return { ...openSession(call, link(member, identity)), existCustomer: true };
  },
  delinkSocialMediaAPI(call) {
    const member = signedIn(call);
    const others = member.socialLogins.filter(({ type }) => type !== call.path.loginType?.toUpperCase());
    if (others.length === member.socialLogins.length) throw new Refusal('E404', 'There is no such link');
    if (others.length === 0 && !member.password) throw new Refusal('E130013', 'This is the only way to sign in');
    member.socialLogins = others;
    return {};
  },
} satisfies Calls;
