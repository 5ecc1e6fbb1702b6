import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/basics/as-list';
import { EnvConstants } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { useServerNow } from '@/config/use-server-now';
import { NavigationService } from '@/navigation/navigation-service';
import type { OrderRecord } from '@/records/order';
import { OrderHistoryHelper as Order } from '@/rules/orders/order-history-helper';
import { ask } from '@/store/ask';
import { StaticContentActions } from '@/store/static-content/actions';
import { HtmlContentView } from '@/ui/html/HtmlContentView';
import { Card } from '@/ui/layout/Card';
import { Divider } from '@/ui/layout/Divider';
import { LabelValueRow } from '@/ui/layout/LabelValueRow';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Palette, Spacing } from '@/ui/tokens/design-tokens';
import { PartnerCard } from '../modules/CheckoutSmacModule';

// Orders that the shopper has yet to pay, at a bank or in a convenience store.

interface Props {
  order: OrderRecord;
}

interface Step {
  id: number;
  key: string;
  title?: string;
  image?: string;
  /** HTML. */
  value?: string;
}

const label = (name: string, values?: Record<string, string>) =>
  I18n.translate(`checkout_billPayment_label_${name}`, values);

export const isBillPayment = (order: OrderRecord): boolean =>
  Order.getOrderPaymentMethod(order) === 'Bill Payment' || Order.getOrderPaymentMethodGroup(order) === 'BankTransfer';

const Headed = ({ picture, title }: { picture: ImageSource; title: string }) => (
  <View style={styles.header}>
    <AppImage source={picture} resizeMode="contain" style={styles.logo} />
    <CustomText variant="bodyStrong" style={styles.title}>
      {title}
    </CustomText>
  </View>
);

function BankCodes({ order }: Props) {
  const banks = order.bankTransferInfo?.banks?.slice(0, 2) ?? [];
  if (banks.length === 0) return null;
  return (
    <Card title={label('billPaymentCode')}>
      {banks.map(({ name = '', logo, codeLine1, codeLine2 }, at) => {
        const ownLogo = at === 0 ? Images.bank1_logo() : Images.bank2_logo();
        return (
          <Fragment key={name}>
            {at > 0 && <Divider />}
            <Headed picture={logo ? { uri: EnvConstants.TOLVARY_IMAGE() + logo } : ownLogo} title={name} />
            <CustomText variant="body" selectable>
              {[codeLine1, codeLine2].filter(Boolean).join('\n')}
            </CustomText>
          </Fragment>
        );
      })}
    </Card>
  );
}

async function loadSteps(): Promise<Step[]> {
  const reply = await ask<{ data?: Step[] } | undefined>((done, failed) =>
    StaticContentActions.getStaticContentListCategory({ category: 'checkoutThankyou' }, done, failed),
  );
  return [...asList(reply?.data)].sort((one, other) => one.id - other.id);
}

const stepIcons = [
  Images.icon_bill_payment_sc_bank,
  Images.icon_bill_payment_k_bank,
  Images.icon_bill_payment_atm_card,
  Images.icon_bill_payment_bank_counter,
];

function HowToPay({ order }: Props) {
  const { data: steps = [] } = useLoad(loadSteps);
  const slip = Order.getOrderBillPaymentPdfUrl(order);
  // Each link means the order's own slip, so editors give it any address. Without a slip it is plain text.
  const withSlip = (html: string) => html.replace(/<a\b[^>]*>/gi, slip ? '<a href="/slip">' : '<a>');
  const openSlip = () =>
    NavigationService.navigate('Webview', { url: EnvConstants.TOLVARY_IMAGE() + slip, title: label('payInSlip') });
  return (
    <Card title={label('howToMakePayment')}>
      {steps.map(({ key, title = '', image, value = '' }, at) => (
        <Fragment key={key}>
          {at > 0 && <Divider />}
          <Headed
            picture={image ? { uri: image } : (stepIcons[at] ?? Images.icon_default_square)()}
            title={`${at + 1}. ${title}`}
          />
          <HtmlContentView source={withSlip(value)} onLinkPress={openSlip} />
        </Fragment>
      ))}
    </Card>
  );
}

export function BillPayment({ order }: Props) {
  const now = useServerNow();
  const deadline = Order.getOrderBillPaymentDeadline(order);
  if (Order.isBillOver(order, now)) {
    return (
      <Card>
        <CustomText variant="body">{label('deadlinePassed', { R1: deadline })}</CustomText>
      </Card>
    );
  }
  return (
    <>
      <Card title={label('payment')}>
        <LabelValueRow label={label('referenceNo1')} value={Order.getOrderBillPaymentReference1(order)} />
        <LabelValueRow label={label('referenceNo2')} value={Order.getOrderBillPaymentReference2(order)} />
        <LabelValueRow label={label('paymentAmount')} value={Order.getOrderBillPaymentAmount(order)} isStrong />
        <LabelValueRow label={label('paymentDeadline')} value={deadline} isStrong />
      </Card>
      <PartnerCard cart={order} />
      <BankCodes order={order} />
      <HowToPay order={order} />
    </>
  );
}

export function ConvenienceStoreCodes({ order }: Props) {
  const codes = Object.entries({
    checkout_thankyou_label_familyMart: Order.getOrderFamilyMartPaymentCode(order),
    checkout_thankyou_label_hilifeok: Order.getOrderHilifeOKPaymentCode(order),
  }).filter(([, code]) => code);
  if (codes.length === 0) return null;
  return (
    <Card style={styles.codes}>
      <CustomText variant="bodyStrong" selectable style={styles.centred}>
        {codes.map(([key, code]) => I18n.translate(key, { R1: code })).join('\n')}
      </CustomText>
      <CustomText variant="body" style={styles.centred}>
        {I18n.translate('checkout_thankyou_label_cvs_payment_description')}
      </CustomText>
    </Card>
  );
}

export const LaterPayment = ({ order }: Props) =>
  order.bankTransferInfo ? <BillPayment order={order} /> : <ConvenienceStoreCodes order={order} />;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  logo: { width: 32, height: 32 },
  title: { flex: 1 },
  codes: { backgroundColor: Palette.accentTint },
  centred: { textAlign: 'center' },
});
