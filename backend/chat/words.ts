import { asText } from '../shop/languages';
import { readTable } from '../shop/table';

// What agents say, in English, Chinese, Thai, Indonesian and Vietnamese. A department's key names its usual answer.
const lines = readTable(`
hello|Hello, this is Kit from Tolvary.|你好，我是 Tolvary 的 Kit。|สวัสดีค่ะ คิตจาก Tolvary ค่ะ|Halo, saya Kit dari Tolvary.|Xin chào, tôi là Kit từ Tolvary.
offer|What can I do for you?|有甚麼可以幫到你？|มีอะไรให้ช่วยไหมคะ|Ada yang bisa saya bantu?|Tôi có thể giúp gì cho bạn?
Orders|Orders arrive within two to four days. You can follow yours on the Account tab.|訂單會於二至四日內送達，你可在「帳戶」頁查看進度。|สินค้าจะถึงภายใน 2-4 วัน ติดตามได้ที่แท็บบัญชีค่ะ|Pesanan tiba dalam dua sampai empat hari. Pantau di tab Akun.|Đơn hàng đến trong 2-4 ngày. Bạn có thể theo dõi ở mục Tài khoản.
Beauty|Begin with a mild cleanser and a hydrating serum, and wear sunscreen every day.|建議先用溫和潔面產品及保濕精華，並每日防曬。|เริ่มจากคลีนเซอร์สูตรอ่อนโยนและเซรั่มเติมน้ำ แล้วทากันแดดทุกวันค่ะ|Mulailah dengan pembersih lembut dan serum pelembap, lalu pakai tabir surya setiap hari.|Hãy bắt đầu với sữa rửa mặt dịu nhẹ, serum cấp ẩm và dùng kem chống nắng mỗi ngày.
Pharmacy|Which medicine is it about, and do you take any other? Please also tell me of allergies.|請問是哪一種藥物？有否服用其他藥物或對藥物敏感？|สอบถามเรื่องยาตัวไหนคะ และทานยาอื่นหรือแพ้ยาอะไรอยู่ไหมคะ|Obat apa yang Anda tanyakan? Beri tahu juga obat lain dan alergi Anda.|Bạn hỏi về thuốc nào? Hãy cho tôi biết cả thuốc khác và dị ứng của bạn.
noted|Thank you, I have made a note of it. Is there anything else?|謝謝，我已記下。還有其他問題嗎？|ขอบคุณค่ะ บันทึกไว้แล้ว มีเรื่องอื่นอีกไหมคะ|Terima kasih, sudah saya catat. Ada hal lain?|Cảm ơn bạn, tôi đã ghi nhận. Bạn cần gì thêm không?
photo|Thank you for the photo. I will take a look.|謝謝你的相片，我看一看。|ขอบคุณสำหรับรูปค่ะ ขอดูสักครู่นะคะ|Terima kasih atas fotonya. Saya periksa dulu.|Cảm ơn bạn đã gửi ảnh. Tôi sẽ xem ngay.
`);

export const agentWords = new Map(lines.map(([key = '', ...text]) => [key, asText(text)]));
