import { readTable } from './table';

/** What the checkout says before and after an order: code, then English, Chinese, Thai, Indonesian and Vietnamese. */
export const checkoutMessages = readTable(`
enquiry.form.error.empty.email|Please enter your e-mail address.|請輸入電郵地址。|โปรดกรอกอีเมลของคุณ|Masukkan alamat email Anda.|Vui lòng nhập địa chỉ email.
E110005|{paymentMode} pays up to {formattedAmount}. Please choose another way to pay.|{paymentMode} 最多可支付 {formattedAmount}，請選擇其他付款方式。|{paymentMode} ชำระได้สูงสุด {formattedAmount} โปรดเลือกวิธีชำระเงินอื่น|{paymentMode} berlaku hingga {formattedAmount}. Silakan pilih cara bayar lain.|{paymentMode} chỉ thanh toán tối đa {formattedAmount}. Vui lòng chọn cách khác.
`);
