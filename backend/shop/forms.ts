import type { FieldConstraint, FormDefinition, FormField } from '@/records/form';
import type { Call } from '../call';
import type { Text } from './languages';
import { placeName } from './places';
import { storesOf } from './stores';
import { readTable } from './table';

interface Form {
  /** Where the values go in the end. */
  submit: string;
  /** Fields by step. */
  steps: string[][][];
}

// A field: name, type, special type, option list, what is checked ("!" is required), where its value goes, then the
// label in English, Chinese, Thai, Indonesian and Vietnamese. An empty line starts the next step.
const form = (submit: string, table: string): Form => ({ submit, steps: table.trim().split('\n\n').map(readTable) });

const registration = form(
  'users/registration',
  `
firstName|TEXT|||!|firstName|First name|名字|ชื่อ|Nama depan|Tên
lastName|TEXT|||!|lastName|Last name|姓氏|นามสกุล|Nama belakang|Họ
email|TEXT|||! email|email|E-mail|電郵地址|อีเมล|Email|Email
mobileNumberCountryCode|MOBILE_COUNTRY_CODE||MOBILE_COUNTRY_CODE|!|mobileNumberCountryCode|Country code|國家代碼|รหัสประเทศ|Kode negara|Mã quốc gia
mobileNumber|TEXT||| ! mobile|mobileNumber|Mobile number|手機號碼|เบอร์มือถือ|Nomor ponsel|Số di động

password|TEXT|PASSWORD||! password|password|Password|密碼|รหัสผ่าน|Kata sandi|Mật khẩu
language|SELECT||LANGUAGE||isocode|Language|語言|ภาษา|Bahasa|Ngôn ngữ
dateOfBirth|TEXT|DATE|||dateOfBirth|Date of birth|出生日期|วันเกิด|Tanggal lahir|Ngày sinh
terms|CHECKBOX|TNC||!|terms|I agree to the terms of use|我同意使用條款|ฉันยอมรับข้อกำหนดการใช้งาน|Saya setuju dengan syarat penggunaan|Tôi đồng ý với điều khoản sử dụng
`,
);

const address = form(
  'users/current/addresses',
  `
firstName|TEXT|||!|firstName|First name|名字|ชื่อ|Nama depan|Tên
lastName|TEXT|||!|lastName|Last name|姓氏|นามสกุล|Nama belakang|Họ
mobileNumberCountryCode|MOBILE_COUNTRY_CODE||MOBILE_COUNTRY_CODE|!|mobileNumberCountryCode|Country code|國家代碼|รหัสประเทศ|Kode negara|Mã quốc gia
mobileNumber|TEXT|||! mobile|mobileNumber|Mobile number|手機號碼|เบอร์มือถือ|Nomor ponsel|Số di động
region|SELECT||PROVINCE|!|displayAddress3|Region|地區|จังหวัด|Provinsi|Tỉnh / Thành phố
district|SELECT||DISTRICT|!|displayAddress2|District|分區|เขต / อำเภอ|Kecamatan|Quận / Huyện
addressLine1|TEXT|||!|displayAddress1|Street and house number|街道及門牌號碼|ถนนและบ้านเลขที่|Jalan dan nomor rumah|Đường và số nhà
postalCode|TEXT|||postal|postalCode|Postal code|郵政編碼|รหัสไปรษณีย์|Kode pos|Mã bưu chính
`,
);

const contact = form(
  'contactUs',
  `
firstName|TEXT|||!|firstName|Your name|你的姓名|ชื่อของคุณ|Nama Anda|Tên của bạn
email|TEXT|||! email|email|E-mail|電郵地址|อีเมล|Email|Email
subject|SELECT||ENQUIRY_SUBJECT|!|subject|What is it about?|查詢事項|เรื่องที่ติดต่อ|Tentang apa?|Về vấn đề gì?
message|TEXT|MULTILINE||!|message|Your message|你的訊息|ข้อความของคุณ|Pesan Anda|Nội dung
`,
);

/** Ids of forms say what they are for. */
const forms: [RegExp, Form][] = [
  [/regist|member|profile/i, registration],
  [/address|delivery|billing|collect/i, address],
];
const formOf = (id: string): Form => forms.find(([pattern]) => pattern.test(id))?.[1] ?? contact;

const patterns: Record<string, { regex: string; text: Text }> = {
  email: {
    regex: '^[^@\\s]+@[^@\\s]+\\.[^@\\s]+$',
    text: [
      'Please enter an e-mail address.',
      '請輸入電郵地址。',
      'โปรดกรอกอีเมล',
      'Masukkan alamat email.',
      'Vui lòng nhập email.',
    ],
  },
  mobile: {
    regex: '^\\d{7,11}$',
    text: [
      'Please enter 7 to 11 digits.',
      '請輸入7至11位數字。',
      'โปรดกรอกตัวเลข 7 ถึง 11 หลัก',
      'Masukkan 7 hingga 11 angka.',
      'Vui lòng nhập 7 đến 11 chữ số.',
    ],
  },
  password: {
    regex: '^(?=.*[A-Za-z])(?=.*\\d).{8,}$',
    text: [
      'Use at least 8 characters with a letter and a digit.',
      '請輸入最少8個字元，包括字母及數字。',
      'ใช้อย่างน้อย 8 ตัวอักษร มีทั้งตัวอักษรและตัวเลข',
      'Gunakan minimal 8 karakter dengan huruf dan angka.',
      'Dùng ít nhất 8 ký tự, có chữ và số.',
    ],
  },
  postal: {
    regex: '^\\d{3,6}$',
    text: [
      'Please enter 3 to 6 digits.',
      '請輸入3至6位數字。',
      'โปรดกรอกตัวเลข 3 ถึง 6 หลัก',
      'Masukkan 3 hingga 6 angka.',
      'Vui lòng nhập 3 đến 6 chữ số.',
    ],
  },
};
const required: Text = [
  'Please fill this in.',
  '請填寫此欄。',
  'โปรดกรอกข้อมูล',
  'Harap diisi.',
  'Vui lòng điền thông tin.',
];

const constraint = (call: Call, check: string): FieldConstraint => {
  const pattern = patterns[check];
  return pattern
    ? { type: 'pattern', parameters: { regex: pattern.regex }, message: call.text(pattern.text), priority: 2 }
    : { type: 'required', message: call.text(required), priority: 1 };
};

function fieldRecord(
  call: Call,
  [name, type, specialType, list, checks = '', path = '', ...label]: string[],
): FormField {
  return {
    id: name,
    name,
    type,
    specialType: specialType || undefined,
    fieldOptionType: list || undefined,
    label: call.text(label as unknown as Text),
    defaultValue: type === 'MOBILE_COUNTRY_CODE' ? call.market.dialCode : '',
    dtoFields: [path],
    dtoFieldsForDataRead: [path],
    constraints: checks
      .split(' ')
      .filter(Boolean)
      .map((check) => constraint(call, check)),
  };
}

/** A form, worded for the shopper. */
export function formRecord(call: Call, id: string): FormDefinition {
  const { submit, steps } = formOf(id);
  return {
    id,
    submit,
    requestMethod: 'POST',
    steps: steps.map((fields, at) => ({
      id: String(at + 1),
      submit: `forms/${id}/steps/${at + 1}/validate`,
      fields: fields.map((field) => fieldRecord(call, field)),
    })),
  };
}

// List, value, then the label in English, Chinese, Thai, Indonesian and Vietnamese.
const options = readTable(`
ENQUIRY_SUBJECT|DELIVERY|Delivery|送貨|การจัดส่ง|Pengiriman|Giao hàng
ENQUIRY_SUBJECT|PRODUCT|A product|產品|สินค้า|Produk|Sản phẩm
ENQUIRY_SUBJECT|PAYMENT|Payment|付款|การชำระเงิน|Pembayaran|Thanh toán
ENQUIRY_SUBJECT|MEMBERSHIP|Membership and points|會籍及積分|สมาชิกและคะแนน|Keanggotaan dan poin|Thành viên và điểm
ENQUIRY_SUBJECT|OTHERS|Something else|其他|อื่น ๆ|Lainnya|Khác
REFUND_REASON|WRONG_ITEM|It is not what I ordered|收到的貨品不符|ได้สินค้าไม่ตรงกับที่สั่ง|Bukan yang saya pesan|Không đúng hàng đã đặt
REFUND_REASON|DAMAGED|It arrived damaged|貨品損毀|สินค้าเสียหาย|Rusak saat diterima|Hàng bị hỏng
REFUND_REASON|CHANGE_OF_MIND|I changed my mind|改變主意|เปลี่ยนใจ|Berubah pikiran|Tôi đổi ý
TITLE|MS|Ms|女士|นางสาว|Nona|Cô
TITLE|MRS|Mrs|太太|นาง|Nyonya|Bà
TITLE|MR|Mr|先生|นาย|Tuan|Ông
LANGUAGE|en|English|英文|ภาษาอังกฤษ|Inggris|Tiếng Anh
LANGUAGE|zh|Chinese|中文|ภาษาจีน|Tionghoa|Tiếng Trung
LANGUAGE|th|Thai|泰文|ภาษาไทย|Thai|Tiếng Thái
LANGUAGE|id|Indonesian|印尼文|ภาษาอินโดนีเซีย|Indonesia|Tiếng Indonesia
LANGUAGE|vi|Vietnamese|越南文|ภาษาเวียดนาม|Vietnam|Tiếng Việt
`);
const dialCodes = ['852', '853', '886', '65', '60', '66', '63', '62', '84'];

/** The options of a list; with a parent only those below it. */
export function fieldOptions(call: Call, type: string, parent?: string) {
  const option = (id: string, label = id, parentId?: string) => ({ type, id, label, parentId });
  const places = storesOf(call.market.id).map(({ region, district }) =>
    [region, district].map((place) => placeName(place, call.language)),
  );
  if (type === 'MOBILE_COUNTRY_CODE') return dialCodes.map((code) => option(code, `+${code}`));
  if (type === 'PROVINCE') return [...new Set(places.map(([region = '']) => region))].map((region) => option(region));
  if (type === 'DISTRICT') {
    return places
      .filter(([region]) => !parent || region === parent)
      .map(([region, district = '']) => option(district, district, region));
  }
  return options
    .filter(([list]) => list === type)
    .map(([, id = '', ...label]) => option(id, call.text(label as unknown as Text)));
}
