import { oauthClient } from '@/session/oauth';

function client() {
  const { client_id: clientId, client_secret: clientSecret } = oauthClient();
  return { clientId, clientSecret, grantType: 'password' };
}

const facebookBody = (accessToken: string, fbUserId: string, wish: object = {}) => ({
  loginType: 'FACEBOOK',
  userId: fbUserId,
  access_token: accessToken,
  ...wish,
  ...client(),
});

/** The bodies of `postSocialMedia` for a Facebook identity. */
export const FacebookLoginJson = {
  FBLoginJson: (accessToken: string, fbUserId: string) => facebookBody(accessToken, fbUserId),
  /** Links it to the account with that name and password. */
  FBLinKAccountJson: (
    accessToken: string,
    fbUserId: string,
    linkAccountUsername: string,
    linkAccountPassword: string,
  ) => facebookBody(accessToken, fbUserId, { allowLinkAccount: true, linkAccountUsername, linkAccountPassword }),
  /** Has the backend create an account for it. */
  FBAutoCreateAccountJson: (accessToken: string, fbUserId: string) =>
    facebookBody(accessToken, fbUserId, { allowAutoCreate: true }),
  /** The same for an identity that shares no e-mail address. */
  FBAutoCreateEmailJson: (accessToken: string, fbUserId: string, autoCreateEmail: string) =>
    facebookBody(accessToken, fbUserId, { allowAutoCreate: true, autoCreateEmail }),
};

export const appleBody = (
  user: string | undefined,
  authorizationCode: string,
  [givenName, familyName]: (string | null)[],
) => ({
  loginType: 'apple',
  userId: user ?? {},
  autoCreateFirstName: givenName,
  autoCreateLastName: familyName,
  authorizationCode,
  ...client(),
});
