import { readTable } from './table';

const featuresStyle = `body{margin:0;background:transparent}section{margin-bottom:12px;padding:16px;border-radius:16px;background:#fff}
h2{margin:0 0 4px;font-size:16px;color:#8C1D2F}p{margin:0;font-size:14px;line-height:1.45;color:#444}`;

/** Rows of the message catalogue: card points, and the partner bank's programme. */
export const bankMessages = [
  ...readTable(`
RC_E115019|The bank could not confirm that the card is yours / Go back and check the mobile number, or ask your bank. Your order is not affected.|銀行未能核實你的身份 / 請返回核對手機號碼或向銀行查詢。你的訂單不受影響。|ธนาคารยืนยันตัวตนของคุณไม่ได้ / โปรดตรวจสอบเบอร์มือถือหรือติดต่อธนาคาร คำสั่งซื้อไม่ได้รับผลกระทบ|Bank tidak dapat memverifikasi Anda / Periksa nomor ponsel atau hubungi bank. Pesanan Anda tidak terpengaruh.|Ngân hàng không thể xác minh bạn / Hãy kiểm tra số di động hoặc hỏi ngân hàng. Đơn hàng không bị ảnh hưởng.
RC_E115023|Card points cannot be used / Points were redeemed for this order already, or its card has none. Your order is not affected.|未能使用信用卡積分 / 此訂單已兌換積分，或付款的信用卡沒有積分。你的訂單不受影響。|ใช้คะแนนบัตรไม่ได้ / คำสั่งซื้อนี้แลกคะแนนแล้ว หรือบัตรไม่มีคะแนน คำสั่งซื้อไม่ได้รับผลกระทบ|Poin kartu tidak dapat dipakai / Poin sudah ditukar untuk pesanan ini, atau kartunya tidak punya poin.|Không thể dùng điểm thẻ / Đơn này đã đổi điểm, hoặc thẻ không có điểm. Đơn hàng không bị ảnh hưởng.
RC_E170016|This programme is for holders of a member card.|此計劃只適用於持卡會員。|โปรแกรมนี้สำหรับผู้ถือบัตรสมาชิก|Program ini khusus pemegang kartu member.|Chương trình này dành cho chủ thẻ thành viên.
bankPromotionPolicy.title|Privacy policy|私隱政策|นโยบายความเป็นส่วนตัว|Kebijakan Privasi|Chính sách bảo mật
bankPromotionTNC.title|Terms and conditions|條款及細則|ข้อกำหนดและเงื่อนไข|Syarat dan Ketentuan|Điều khoản và điều kiện
`),
  ['bankPromotion.landingFeaturesStyle', ...Array<string>(5).fill(featuresStyle)],
];
