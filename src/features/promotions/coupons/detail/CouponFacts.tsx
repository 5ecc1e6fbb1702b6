import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import type { GrabCouponVoucher } from '@/records/coupon';
import { htmlToText } from '@/ui/html/html-blocks';
import { Card } from '@/ui/layout/Card';
import { CustomText } from '@/ui/text/CustomText';

function Paragraphs({ title, texts }: { title: string; texts: (string | undefined)[] }) {
  const paragraphs = [...new Set(texts.map(htmlToText))].filter(Boolean);
  if (paragraphs.length === 0) return null;
  return (
    <Card title={I18n.translate(title)}>
      {paragraphs.map((text) => (
        <CustomText key={text} variant="body" color="textSecondary">
          {text}
        </CustomText>
      ))}
    </Card>
  );
}

/** A coupon's benefit, period and terms. */
export function CouponFacts({ voucher }: { voucher: GrabCouponVoucher }) {
  const { discountValue, longDescription, description, startDate, endDate, terms, limitations } = voucher;
  const validity =
    startDate &&
    endDate &&
    I18n.translate('coupon_detail_validity', { R1: formatDate(startDate), R2: formatDate(endDate) });
  return (
    <>
      <Paragraphs title="coupon_detail_about" texts={[discountValue, longDescription || description, validity]} />
      <Paragraphs title="coupon_detail_terms" texts={[terms, limitations]} />
    </>
  );
}
