/*
 * Builds the catalogue rows for the beauty profile's page: its words, and the pictures, colours
 * and link that go with them. Words are typed out in five languages, while looks have one value
 * for all of them. The rows for seasons and weathers are multiplied out of small tables, five
 * codes for a season and three for a weather, so a new line there adds a full set. All four lists
 * end up in the same shape, code first, and get their empty category at the very end. The paths
 * have no host yet; skinMessages puts the call's origin before them.
 */
import { readTable } from '../shop/table';

/**
 * Gives the path of a picture, with a query only when there is a colour: drawn('tintly') is
 * "/medias/profile/tintly.svg", and drawn('sky', 'DCE8F2', 'cloud') ends in
 * "sky.svg?colour=DCE8F2&motif=cloud". Without a motif the query still ends in "motif=", and a
 * motif without a colour is dropped. The colour must come without "#", which in a URL would start
 * the fragment and cut off the motif. The leading slash matters too, because skinMessages adds the
 * origin only to a part that begins with a slash and a word character.
 */
const drawn = (name: string, colour?: string, motif = '') =>
  `/medias/profile/${name}.svg${colour ? `?colour=${colour}&motif=${motif}` : ''}`;

// Code, motif, colour, then the name in five languages.
const seasons = readTable(`
BLISSFUL_SPRING|spring|FFDCE4|Blissful Spring|幸福 春日|ฤดูใบไม้ผลิ แสนสุข|Semi Ceria|Xuân Rạng Rỡ
DAZZLING_SUMMER|summer|CDEBFA|Dazzling Summer|耀眼 盛夏|ฤดูร้อน เจิดจ้า|Panas Cerah|Hạ Rực Rỡ
AMBER_FALL|fall|FBDDB8|Amber Fall|琥珀 金秋|ฤดูใบไม้ร่วง สีอำพัน|Gugur Keemasan|Thu Vàng
ENCHANTED_WINTER|winter|DAD9FA|Enchanted Winter|夢幻 冬日|ฤดูหนาว ต้องมนตร์|Dingin Memikat|Đông Huyền Ảo
`).flatMap(([season, motif = '', colour, ...name]) => [
  [`BP_HUEROOM_BG_${season}`, drawn('capsule', colour)],
  [`BP_HUEROOM_CAPSULE_${season}`, drawn(motif)],
  [`BP_HUEROOM_TITLE_${season}`, ...name],
  [`BP.HUEROOM_YOUR_SEASONAL_${season}`, ...name],
  [`BP.HUEROOM_YOUR_SEASONAL_IMAGE_${season}`, drawn(motif)],
]);

// Weather themes from 1: motif, the colour of the tips and that of the guest's block.
const weathers = [
  ['cloud', 'DCE8F2', 'DCE8F2'],
  ['sun', 'FFF1CC', 'FFDFD0'],
  ['rain', 'CFE3F5', 'CFE3F5'],
  ['wind', 'D3F0E6', 'D3F0E6'],
  ['moon', '24356B', 'DAD9FA'],
].flatMap(([motif, tips, guest], at) => [
  [`BP_TIPS_BG_${at + 1}`, `#${tips} / #${tips}`],
  [`BP_WEATHER_BG_${at + 1}`, drawn('sky', tips, motif)],
  [`BP_BEAUTY_PROFILE_LOGIN_BLUR_${at + 1}`, drawn('ground', guest)],
]);

/**
 * Object.entries turns each property into a pair of code and value, which is already a row with
 * one text for all languages. That holds for the Hueroom link as well, so its path names one
 * language whatever the caller's is. A value that begins with "/" gets the origin in front, and
 * one that begins with "#" goes out as it stands. The main page's backgrounds are of both kinds: a
 * plain colour for Glowscan and the Foundation Finder, a picture for Tintly. Plain colours carry
 * their "#", those handed to drawn don't.
 */
const looks = Object.entries({
  BP_GLOWSCAN_BG: drawn('capsule', 'BFE3FA', 'lab'),
  BP_GLOWSCAN_BG_NO_RESULT: drawn('capsule', 'DCEEF9', 'lab'),
  BP_FF_BG: drawn('capsule', 'F8DCC4', 'foundation'),
  BP_FF_BG_NO_RESULT: drawn('capsule', 'FAE9DB', 'foundation'),
  BP_GLOWSCAN_ROUTINE_BG: drawn('capsule', 'B5EBE3', 'routine'),
  BP_GLOWSCAN_ROUTINE_BG_NO_RESULT: drawn('capsule', 'CDEFEA', 'routine'),
  BP_TINTLY_BG_WITH_RESULT: drawn('capsule', 'FFE3EE'),
  BP_TINTLY_BG_NO_RESULT: drawn('capsule', 'FFECF3'),
  BP_TINTLY_ICON_WITH_RESULT: drawn('tintly'),
  BP_TINTLY_ICON_NO_RESULT: drawn('tintly'),
  BP_HUEROOM_BG_NO_RESULT: drawn('capsule', 'E9E4FA'),
  BP_HUEROOM_CAPSULE_NO_RESULT: drawn('hueroom'),
  BP_HUEROOM_NO_LOGIN_URL: '/zh-hk/my_hueroom?appwebview=true',
  BP_mainpage_summary_icon: drawn('summary'),
  BP_mainpage_played_Icon: drawn('done'),
  BP_mainpage_glowscan_Background: '#CFEAFB',
  BP_mainpage_glowscan_Title_colour: '#0B4A75',
  BP_mainpage_glowscan_Icon: drawn('lab'),
  BP_mainpage_FF_Background: '#F9E3D3',
  BP_mainpage_FF_Title_colour: '#6B3D1E',
  BP_mainpage_FF_Icon: drawn('foundation'),
  BP_mainpage_tintly_Background: drawn('ground', 'FFD3E4'),
  BP_mainpage_tintly_Title_colour: '#A3124F',
  BP_mainpage_tintly_Icon: drawn('tintly'),
});

/**
 * Some rows depend on each other. Each _BOLD text is an exact part of the text it belongs to, in
 * all five languages: "picked for your skin" stands in BP_SKINCARE_DESC, so change both together.
 * BP_MY_TITLE and BP_CONCERNS_TITLE are the two halves of BP_MY_CONCERNS_TITLE in reading order,
 * which is why the Indonesian and Vietnamese halves have the noun first. The BP.HUEROOM_DESC_
 * codes end in the names of the seasons table. {R1} is a placeholder that skinMessages passes on
 * unfilled, so every translation has to keep it.
 */
const words = readTable(`
BP_SKIN_SCORE_POPUP_TEXT|One selfie is all it takes to get your skin score.|只需一張自拍，即可得知肌膚評分。|เซลฟี่เพียงรูปเดียวก็รู้คะแนนผิว|Cukup satu selfie untuk mengetahui skor kulit Anda.|Chỉ cần một ảnh selfie để biết điểm làn da.
BP_BEAUTY_PROFILE_SKIN_TYPE_DRY|Dry|乾性|ผิวแห้ง|Kering|Da khô
BP_BEAUTY_PROFILE_SKIN_TYPE_VERY_DRY|Very Dry|極乾性|ผิวแห้งมาก|Sangat Kering|Da khô nhiều
BP_BEAUTY_PROFILE_SKIN_TYPE_NORMAL|Normal|中性|ผิวธรรมดา|Normal|Da thường
BP_BEAUTY_PROFILE_SKIN_TYPE_COMBINATION|Combination|混合性|ผิวผสม|Kombinasi|Da hỗn hợp
BP_BEAUTY_PROFILE_SKIN_TYPE_OILY|Oily|油性|ผิวมัน|Berminyak|Da dầu
BP_BEAUTY_PROFILE_SKIN_TYPE_SENSITIVE|Sensitive|敏感性|ผิวแพ้ง่าย|Sensitif|Da nhạy cảm
BP_BEAUTY_PROFILE_TITLE|Unlock your Beauty Profile|解鎖你的美妝檔案|ปลดล็อกโปรไฟล์ความงามของคุณ|Buka Profil Kecantikan Anda|Mở khóa Hồ sơ làm đẹp của bạn
BP_BEAUTY_PROFILE_TITLE_BOLD|Beauty Profile|美妝檔案|โปรไฟล์ความงาม|Profil Kecantikan|Hồ sơ làm đẹp
BP_ASK_FOR_LOGIN_DESC|Sign in to keep your results and get picks made for your skin.|登入即可保存測試結果，獲取專屬推介。|เข้าสู่ระบบเพื่อเก็บผลและรับคำแนะนำที่เหมาะกับผิวคุณ|Masuk untuk menyimpan hasil dan mendapat pilihan yang cocok untuk kulit Anda.|Đăng nhập để lưu kết quả và nhận gợi ý hợp với làn da bạn.
BP_LOGIN_NOW|Sign in now|立即登入|เข้าสู่ระบบเลย|Masuk sekarang|Đăng nhập ngay
BP_PROFILE_FILTER_NONE|All|全部|ทั้งหมด|Semua|Tất cả
BP_PROFILE_FILTER_SKINCARE|Skincare|護膚|ดูแลผิว|Perawatan|Dưỡng da
BP_PROFILE_FILTER_MAKEUP|Make-up|彩妝|เมกอัป|Makeup|Trang điểm
BP_mainpage_summary_Title|Complete your profile|完成你的檔案|เติมโปรไฟล์ให้ครบ|Lengkapi profil Anda|Hoàn thiện hồ sơ của bạn
BP_mainpage_summary_subTitle|Three quick tests tell you what suits your skin.|三個小測試，找出最適合你的選擇。|สามแบบทดสอบสั้น ๆ บอกสิ่งที่เหมาะกับผิวคุณ|Tiga tes singkat menunjukkan yang cocok untuk kulit Anda.|Ba bài kiểm tra nhanh cho biết điều hợp với da bạn.
BP_mainpage_glowscan_Title|Glowscan skin analysis|Glowscan 肌膚分析|วิเคราะห์ผิว Glowscan|Analisis kulit Glowscan|Phân tích da Glowscan
BP_mainpage_FF_Title|Foundation Finder|粉底配對|ค้นหารองพื้น|Pencari Foundation|Tìm kem nền
BP_mainpage_tintly_Title|Tintly try-on|Tintly 試妝|ลองสี Tintly|Coba warna Tintly|Thử màu Tintly
BP_mainpage_button_Text|Start|開始|เริ่ม|Mulai|Bắt đầu
BP_GET_YOUR_SELFIE_SKIN_ANALYSIS|Get your selfie skin analysis|自拍分析你的肌膚|วิเคราะห์ผิวด้วยเซลฟี่|Analisis kulit dari selfie|Phân tích da bằng selfie
BP_GLOWSCAN_LAB_COMPLETED|Glowscan Lab completed|已完成肌膚分析|วิเคราะห์ผิวแล้ว|Glowscan Lab selesai|Đã xong Glowscan Lab
BP_BEFORE_LOGIN_FF_DESC|Find your Skin Tone|找出你的膚色|ค้นหาสีผิวของคุณ|Cari warna kulit Anda|Tìm tông da của bạn
BP_FF_FIND_COMPLETED|Your shade is found|已找到你的色號|พบเฉดของคุณแล้ว|Warna Anda ditemukan|Đã tìm ra tông màu
BP_SKINCARE_ROUTINE|Skincare routine|護膚程序|ขั้นตอนดูแลผิว|Rutinitas perawatan|Chu trình dưỡng da
BP_TINTLY_DESCRIPTION_NO_RESULT|Try on a new colour|試試新色彩|ลองสีใหม่|Coba warna baru|Thử màu mới
BP_TINTLY_DESCRIPTION_WITH_RESULT|Colours tried on: {R1}|已試 {R1} 款色彩|ลองแล้ว {R1} สี|{R1} warna sudah dicoba|Đã thử {R1} màu
BP_HUEROOM_TITLE_NO_RESULT|Find your season|找出你的季節色彩|ค้นหาฤดูของคุณ|Temukan musim Anda|Tìm mùa của bạn
BP.HUEROOM_TITLE|My Hueroom|我的 Hueroom|Hueroom ของฉัน|Hueroom Saya|Hueroom của tôi
BP.HUEROOM_YOUR_DEFINITELY|You are definitely|你絕對是|คุณคือ|Anda jelas bertipe|Bạn chính là
BP.HUEROOM_EXPLORE_YOUR_INTERESTS|Colours picked for your season|為你的季節精選的色彩|สีที่เลือกมาเพื่อฤดูของคุณ|Warna pilihan untuk musim Anda|Màu được chọn cho mùa của bạn
BP.HUEROOM_SHOW_ALL|Show all|查看全部|ดูทั้งหมด|Lihat semua|Xem tất cả
BP.HUEROOM_DESC_BLISSFUL_SPRING|Warm, clear colours light you up: coral, peach and fresh green.|溫暖清透的色彩最襯你：珊瑚、蜜桃與嫩綠。|สีโทนอุ่นสดใสทำให้คุณเปล่งประกาย ทั้งคอรัล พีช และเขียวอ่อน|Warna hangat dan jernih membuat Anda bersinar: koral, persik, dan hijau segar.|Màu ấm và trong giúp bạn tỏa sáng: san hô, đào và xanh non.
BP.HUEROOM_DESC_DAZZLING_SUMMER|Cool, soft colours suit you: rose, lavender and sky blue.|清涼柔和的色彩最襯你：玫瑰、薰衣草與天藍。|สีโทนเย็นนุ่มนวลเหมาะกับคุณ ทั้งกุหลาบ ลาเวนเดอร์ และฟ้า|Warna sejuk dan lembut cocok untuk Anda: mawar, lavender, dan biru langit.|Màu lạnh và dịu hợp với bạn: hồng, oải hương và xanh da trời.
BP.HUEROOM_DESC_AMBER_FALL|Warm, deep colours are yours: terracotta, olive and gold.|溫暖深沉的色彩屬於你：磚紅、橄欖與金色。|สีโทนอุ่นเข้มคือสีของคุณ ทั้งส้มอิฐ เขียวมะกอก และทอง|Warna hangat dan pekat milik Anda: terakota, zaitun, dan emas.|Màu ấm và trầm là của bạn: đất nung, ô liu và vàng kim.
BP.HUEROOM_DESC_ENCHANTED_WINTER|Cool, bold colours set you off: berry, ruby and icy blue.|冷調鮮明的色彩最顯你：莓果、寶石紅與冰藍。|สีโทนเย็นจัดขับให้คุณโดดเด่น ทั้งเบอร์รี แดงทับทิม และฟ้าน้ำแข็ง|Warna sejuk dan tegas menonjolkan Anda: beri, rubi, dan biru es.|Màu lạnh và đậm tôn bạn lên: dâu rừng, hồng ngọc và xanh băng.
BP.HUEROOM_AVAILABLE_STORE_NEVER_DO|In selected stores|指定分店提供|เฉพาะสาขาที่ร่วมรายการ|Di toko tertentu|Tại một số cửa hàng
BP.HUEROOM_DESC_NEVER_DO|Spring, summer, fall or winter? Our advisers find the colours that suit you best.|春夏秋冬，你屬於哪一季？顧問為你找出最合適的色彩。|คุณคือฤดูไหน ที่ปรึกษาของเราจะหาสีที่เหมาะกับคุณที่สุด|Musim apa Anda? Penasihat kami menemukan warna yang paling cocok.|Xuân, hạ, thu hay đông? Chuyên viên sẽ tìm màu hợp với bạn nhất.
BP.HUEROOM_MORE_DETAIL_NEVER_DO|More details|了解詳情|ดูรายละเอียด|Selengkapnya|Xem chi tiết
BP_MY_TITLE|My|我的|เรื่องที่ฉัน|Fokus|Mối quan tâm
BP_CONCERNS_TITLE|Concerns|關注|กังวล|saya|của tôi
BP_EDIT|Edit|編輯|แก้ไข|Ubah|Sửa
BP_MY_CONCERNS_TITLE|My Concerns|我的關注|เรื่องที่ฉันกังวล|Fokus saya|Mối quan tâm của tôi
BP_MY_CONCERNS_SKIN_TYPES|Skin type|膚質|สภาพผิว|Jenis kulit|Loại da
BP_MY_CONCERNS_SKIN_CONCERN|Skin concerns|肌膚問題|ปัญหาผิว|Masalah kulit|Vấn đề về da
BP_MY_CONCERNS_PRODUCT_EFFICACY|Benefits|產品功效|คุณสมบัติ|Manfaat|Công dụng
BP_MY_CONCERNS_MAKEUP_STYLE|Make-up style|妝容風格|สไตล์แต่งหน้า|Gaya riasan|Kiểu trang điểm
BP_UNDO|Undo|還原|เลิกทำ|Urungkan|Hoàn tác
BP_SAVE|Save|儲存|บันทึก|Simpan|Lưu
BP_SKINCARE_STEPS|Basic Skincare Steps|基礎護膚步驟|ขั้นตอนดูแลผิวพื้นฐาน|Langkah Dasar Perawatan|Các bước dưỡng da cơ bản
BP_SKINCARE_CLEANSE|Cleanse|潔面|ล้างหน้า|Bersihkan|Làm sạch
BP_SKINCARE_TONER|Tone|爽膚|โทนเนอร์|Toner|Cân bằng
BP_SKINCARE_CREAM|Moisturise|保濕|บำรุง|Lembapkan|Dưỡng ẩm
BP_SKINCARE_DESC_BEFORE_QUIZE|Take a selfie, and we will pick a product for each step.|自拍一張，我們為每個步驟挑選產品。|ถ่ายเซลฟี่ แล้วเราจะเลือกสินค้าให้ทุกขั้นตอน|Ambil selfie, kami pilihkan produk untuk tiap langkah.|Chụp selfie, chúng tôi sẽ chọn sản phẩm cho từng bước.
BP_SKINCARE_DESC|Three steps, picked for your skin from your latest analysis.|根據最新分析，為你的肌膚挑選三個步驟。|สามขั้นตอนที่เลือกเพื่อผิวคุณจากผลวิเคราะห์ล่าสุด|Tiga langkah, dipilih untuk kulit Anda dari analisis terakhir.|Ba bước được chọn cho da bạn từ lần phân tích mới nhất.
BP_SKINCARE_DESC_BOLD|picked for your skin|為你的肌膚挑選|เลือกเพื่อผิวคุณ|dipilih untuk kulit Anda|chọn cho da bạn
BP_START_GLOWSCAN_LAB|Start Glowscan Lab|開始 Glowscan Lab|เริ่ม Glowscan Lab|Mulai Glowscan Lab|Bắt đầu Glowscan Lab
BP_VIEW_MY_ROUTINE|View my routine|查看我的護膚程序|ดูขั้นตอนของฉัน|Lihat rutinitas saya|Xem chu trình của tôi
BP_GLOWSCAN_LAB_LAST_UPDATED|Last Update|最後更新|อัปเดตล่าสุด|Diperbarui|Cập nhật
BP_DO_GLOWSCAN_LAB_AGAIN|Do Glowscan Lab again|再做一次分析|วิเคราะห์อีกครั้ง|Ulangi Glowscan Lab|Làm lại Glowscan Lab
`);

/** The beauty profile's page. Rows as in messages.ts; none has a category. */
export const profileMessages = [...words, ...looks, ...seasons, ...weathers].map((row) => ['', ...row]);
