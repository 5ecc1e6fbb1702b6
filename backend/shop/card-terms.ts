import type { Call } from '../call';
import { asText } from './languages';
import { readTable } from './table';

const clauses = readTable(`
The card pays in all our stores and in this app.|本卡可於全線分店及本應用程式付款。|ใช้บัตรชำระเงินได้ทุกสาขาและในแอปนี้|Kartu berlaku di semua toko kami dan di aplikasi ini.|Thẻ dùng được tại mọi cửa hàng và trong ứng dụng này.
Its balance does not expire and cannot be exchanged for cash.|餘額沒有使用期限，且不可兌換現金。|ยอดเงินไม่มีวันหมดอายุและแลกเป็นเงินสดไม่ได้|Saldo tidak kedaluwarsa dan tidak dapat diuangkan.|Số dư không hết hạn và không đổi được thành tiền mặt.
Keep your transaction password to yourself: it opens the card’s pay code.|請妥善保管交易密碼，憑密碼即可開啟付款碼。|เก็บรหัสผ่านธุรกรรมเป็นความลับ เพราะใช้เปิดรหัสชำระเงินได้|Rahasiakan sandi transaksi Anda: sandi itu membuka kode bayar.|Hãy giữ kín mật khẩu giao dịch vì nó mở được mã thanh toán.
`).map(asText);

/** The entries of the static content that a member accepts before a card joins the wallet. */
export function cardTerms(call: Call) {
  const value = `<ol>${clauses.map((clause) => `<li>${call.text(clause)}</li>`).join('')}</ol>`;
  return ['EGIFT_CARD_TNC', 'PREPAID_CARD_TNC'].map((key, at) => ({
    id: 2901 + at,
    key,
    category: 'EWALLET',
    title: '',
    value,
  }));
}
