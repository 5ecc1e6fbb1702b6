/**
 * What Hong Kong's loyalty programme still requires of a customer. All but the last are also the route of their form.
 */
export const LoginResultCode = {
  FIRST_SIGNIN: 'FIRST_SIGNIN',
  QX1_BIND_CARD: 'QX1_BIND_CARD',
  QX1_BIND_CARD_PWD_VERIFY: 'QX1_BIND_CARD_PWD_VERIFY',
  QX1_FORCE_UPGRADE_VERIFY_EMAIL: 'QX1_FORCE_UPGRADE',
  QX1_FORCE_UPGRADE_MEMBER_CARD: '/register/linkcard/verify',
  QX2_ESHOPPER_FLAG_N: 'QX2_ESHOPPER_FLAG_N',
  QX_LINK_CARD_ERROR: 'QX_LINK_CARD_ERROR',
  /** The refusal of a password that leads to `QX_LINK_CARD_ERROR`. */
  ERR_CODE_QX_LINK_CARD: 'Invalid Lastname',
} as const;
