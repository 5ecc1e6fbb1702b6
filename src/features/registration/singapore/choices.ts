import type { FormDefinition } from '@/records/form';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { PageImages } from '@/ui/pictures/page-images';
import { SignType } from '../sign-type';

/** The two ways of joining in Singapore: the tiles of the first page, and the tabs of the second. */
export const activateCard = {
  formIndex: 0,
  signType: SignType.withCard,
  colors: ['rgba(219, 223, 120, 1)', 'rgba(154, 243, 134, 1)'],
  picture: PageImages.sg_signup_img_2_new,
  tile: {
    title: 'sg_signup_landing_left_button_title',
    subtitle: 'sg_signup_landing_left_button_subtitle',
    text: 'sg_signup_landing_left_button_text',
  },
  tab: {
    title: 'sg_signup_mobile_leftTitle',
    subtitle: 'sg_signup_mobile_leftSubtitle',
    text: 'sg_signup_mobile_leftText',
  },
} as const;

export const register = {
  formIndex: 1,
  signType: SignType.withoutCard,
  colors: ['rgba(200, 215, 255, 1)', 'rgba(95, 241, 212, 1)'],
  picture: PageImages.sg_signup_img_3_new,
  tile: {
    title: 'sg_signup_landing_right_button_title',
    subtitle: 'sg_signup_landing_right_button_subtitle',
    text: 'sg_signup_landing_right_button_text',
  },
  tab: {
    title: 'sg_signup_mobile_rightTitle',
    subtitle: 'sg_signup_mobile_rightSubtitle',
    text: 'sg_signup_mobile_rightText',
  },
} as const;

export const choices = [activateCard, register];
export type Choice = (typeof choices)[number];

/** The form with its card purchase selected or not, in whichever step it is offered. */
export const withPurchase = (form: FormDefinition, isSelected: boolean): FormDefinition => ({
  ...form,
  steps: form.steps?.map((step) => ({
    ...step,
    fields: step.fields?.map((field) =>
      field.type === C.FORM_VIEW_TYPE_PURCHASE_OPTION
        ? { ...field, defaultValue: String(isSelected), inputValue: String(isSelected) }
        : field,
    ),
  })),
});
