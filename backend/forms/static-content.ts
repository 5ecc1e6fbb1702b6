import type { Call } from '../call';
import { privacyPolicy, termsOfUse } from '../calls/welcome';
import type { Text } from '../shop/languages';

const conditions: Text = [
  'Terms and Conditions',
  '條款及細則',
  'ข้อกำหนดและเงื่อนไข',
  'Syarat dan Ketentuan',
  'Điều khoản và điều kiện',
];
const cardFace: Text = [
  'The number stands on the back of your card, under the barcode.',
  '號碼印於會員卡背面的條碼下方。',
  'หมายเลขอยู่ด้านหลังบัตร ใต้บาร์โค้ด',
  'Nomor tertera di belakang kartu, di bawah barcode.',
  'Số thẻ nằm ở mặt sau, bên dưới mã vạch.',
];

/** The pages that consents link to, and the picture of a member card. */
export const formContent = ({ text, origin }: Call) =>
  [
    { key: 'REG_TNC', title: text(conditions), value: `${origin}/terms-conditions` },
    { key: 'REG_TOFUSE', title: text(termsOfUse), value: `${origin}/terms-conditions` },
    { key: 'REG_PRIVACY_POLICY', title: text(privacyPolicy), value: `${origin}/privacy-policy` },
    { key: 'CARD_FACE_INFO', title: '', value: text(cardFace), image: `${origin}/medias/card-backs/member.svg` },
    { key: 'CHECK_OUT_TNC', title: text(conditions), value: `${origin}/terms-conditions` },
    { key: 'CHECK_OUT_PRIVACY_POLICY', title: text(privacyPolicy), value: `${origin}/privacy-policy` },
  ].map((entry, at) => ({ id: 951 + at, category: 'REGISTRATION', ...entry }));
