import { FormViewConstants } from '@/rules/forms/form-view-constants';

/** The kinds of registration. */
export const SignType = {
  withoutCard: 1,
  withCard: 2,
  facebook: 3,
  apple: 4,
  /** For these two the member is already loaded. */
  facebookWithoutCard: 5,
  facebookLinked: 6,
  cardLinked: 7,
  freeUpgrade: 8,
  cardBought: 9,
  updateMobile: FormViewConstants.SIGN_TYPE_UPDATE_MOBILE,
} as const;

export type SignType = (typeof SignType)[keyof typeof SignType];
