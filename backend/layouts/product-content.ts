import type { CmsComponent, CmsPage } from '@/records/cms';
import type { Call } from '../call';
import { detailText } from '../shop/detail-texts';
import { findPaymentMode } from '../shop/payment-modes';
import { SUBSCRIPTION_OFFERS } from '../shop/product-details';

const paragraph = (call: Call, uid: string, key: string): CmsComponent => ({
  uid,
  name: uid,
  typeCode: 'CMSParagraphComponent',
  content: detailText(call, key),
});

/** The content page that is beside every product. */
export const productContentPage = (call: Call): CmsPage => ({
  template: 'ProductDetailsPageTemplate',
  contentSlots: {
    contentSlot: Object.entries({
      InstallmentPlan: paragraph(call, 'InstallmentPlanComponent', 'bank.plan'),
      Zarnel2ProductDescription: paragraph(call, 'Zarnel2ProductDescriptionComponent', 'payAndPick'),
      PaymentMethod: paragraph(call, 'PaymentMethodDataComponent', 'pay.tips'),
      SubscriptionExample: paragraph(call, 'SubscriptionExamplePopUpContentComponent', 'plan.example'),
    }).map(([name, one]) => ({ slotId: `${name}Slot`, position: name, components: { component: [one] } })),
  },
});

export const productComponents = (call: Call): CmsComponent[] => [
  paragraph(call, SUBSCRIPTION_OFFERS, 'plan.benefits'),
  paragraph(call, 'AtomePDPDescriptionComponent', 'atome'),
];

/** The product page's part of the message catalogue. Some of its messages and headings are addresses of icons. */
export function productMessages(call: Call) {
  const say = (key: string) => detailText(call, key);
  const sign = (name: string) => `${call.origin}/medias/signs/${name}.svg`;
  const express = [
    ['FD', 'home'],
    ['CCE', 'pickup'],
    ['MACAU_CCE', 'pickup'],
  ].flatMap(([code, way]) => [
    { messageCode: `PDP_EXPRESS_VIP_${code}_DELIVERY_TO_MSG`, message: say(`express.${way}`) },
    { messageCode: `PDP_EXPRESS_VIP_${code}_TIME_MSG`, message: say(`time.${way}Express`) },
  ]);
  const atome = `${say('atome')}<p><a href="${call.origin}/faq">${say('terms')}</a></p>`;
  return [
    ...express,
    { messageCode: 'PDP_TRY_IT_ON_BUTTON_ICON', message: sign('face') },
    { messageCode: 'PDP_InstallmentPlanPaymentTipsInfo1', heading: say('pay.card'), message: sign('card') },
    { messageCode: 'PDP_InstallmentPlanPaymentTipsInfo2', heading: say('pay.voucher'), message: sign('coupon') },
    { messageCode: 'PDP_InstallmentPlanVopHowToEnjoyInfo', heading: sign('card'), message: say('bank.join') },
    ...(findPaymentMode(call.market, 'Atome')
      ? [
          { messageCode: 'ATOME_PDP_DESCRIPTION_COMPONENT', message: atome },
          {
            messageCode: 'ATOME_CHECKOUT_DESCRIPTION_COMPONENT',
            message: `<p>${say('atomeAtCheckout')}</p><a href="${call.origin}/atome/terms-of-service">${say('terms')}</a>`,
          },
        ]
      : []),
  ];
}
