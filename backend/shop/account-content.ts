import type { Call } from '../call';
import type { Text } from './languages';
import { readTable } from './table';

const perks: Text = ['Your member benefits', '你的會員禮遇', 'สิทธิพิเศษของคุณ', 'Keuntungan Anda', 'Đặc quyền của bạn'];

const pages = {
  FAQ: '/faq',
  blog: '/blog/1',
  memberBenefit: '/member-benefits',
  aboutTolvary: '/about',
  LATEST_CATALOG: '/catalogue',
  REG_MYACCOUNT_TNC: '/terms-conditions',
};

/** The static content of the Account tab: the pages of its menu, and the tag under the greeting. */
export const accountContent = ({ origin, text }: Call) =>
  [
    ...Object.entries(pages).map(([key, path]) => ({ key, category: 'LINK', title: '', value: origin + path })),
    { key: 'welcome_message', category: 'my_account', title: text(perks), value: origin + pages.memberBenefit },
  ].map((entry, at) => ({ ...entry, id: 2500 + at, valueType: 'URL' }));

/** Rows of the message catalogue: the invitation to friends, and the beauty block. */
export const accountTabMessages = readTable(`
FGF_TITLE|Good things are for sharing|好東西要與朋友分享|สิ่งดี ๆ ต้องบอกต่อ|Hal baik layak dibagikan|Điều hay nên chia sẻ
FGF_CONTENT|Join Tolvary with this code, and both of us are rewarded.|以此推介碼加入 Tolvary，你我同享獎賞。|สมัคร Tolvary ด้วยรหัสนี้ รับรางวัลทั้งคู่|Gabung Tolvary dengan kode ini, kita berdua dapat hadiah.|Tham gia Tolvary bằng mã này để cả hai cùng nhận quà.
BP_ENTRY_GLOWSCANLAB_TITLE|Skin analysis|肌膚分析|วิเคราะห์ผิว|Analisis kulit|Phân tích da
BP_ENTRY_FF_TITLE|Foundation finder|粉底配對|ค้นหารองพื้น|Pencari foundation|Tìm kem nền
BP_ENTRY_TINTLY_TITLE|Colour try-on|虛擬試妝|ลองสี|Coba warna|Thử màu
BP_ENTRY_HUEROOM_TITLE|Seasonal colours|個人色彩|สีประจำฤดู|Warna musiman|Màu theo mùa
BP_BEAUTY_PROFILE_ENTRY_FIN_0|Take a first test and get to know your skin.|完成首個測試，認識你的肌膚。|เริ่มทดสอบเพื่อรู้จักผิวของคุณ|Ikuti tes pertama dan kenali kulit Anda.|Làm bài đầu tiên để hiểu làn da của bạn.
BP_BEAUTY_PROFILE_ENTRY_FIN_1|A good start: three tests to go.|好開始！尚餘三個測試。|เริ่มได้ดี เหลืออีกสามแบบทดสอบ|Awal yang baik: tiga tes lagi.|Khởi đầu tốt: còn ba bài nữa.
BP_BEAUTY_PROFILE_ENTRY_FIN_2|Halfway there: two tests to go.|已完成一半，尚餘兩個測試。|ครึ่งทางแล้ว เหลืออีกสองแบบทดสอบ|Sudah separuh: dua tes lagi.|Đã được một nửa: còn hai bài nữa.
BP_BEAUTY_PROFILE_ENTRY_FIN_3|Only one test to go.|只差一個測試。|เหลืออีกแบบทดสอบเดียว|Tinggal satu tes lagi.|Chỉ còn một bài nữa.
BP_BEAUTY_PROFILE_ENTRY_FIN_4|Your profile is complete.|你的檔案已完成。|โปรไฟล์ของคุณครบแล้ว|Profil Anda sudah lengkap.|Hồ sơ của bạn đã hoàn tất.
ACCOUNT_DELETE_SETTING_TITLE|Delete my account|刪除我的帳戶|ลบบัญชีของฉัน|Hapus akun saya|Xóa tài khoản của tôi
`);
