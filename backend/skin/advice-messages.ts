import { readTable } from '../shop/table';

const rows = readTable(`
BP_HOMEPAGE_PRODUCTS_TEXT|products|件產品|รายการ|produk|sản phẩm
BP_BEAUTY_TIPS_TITLE|Beauty tips|美容貼士|เคล็ดลับความงาม|Tips kecantikan|Mẹo làm đẹp
BP_BEAUTY_TIPS_SUBTITLE|For today’s weather|配合今日天氣|สำหรับอากาศวันนี้|Untuk cuaca hari ini|Cho thời tiết hôm nay
BP_ADVISOR_DESC_BEFORE_LOGIN|Whatever the weather, cleanse, moisturise and wear sunscreen. Sign in for advice that fits your own skin.|無論天氣如何，都要潔面、保濕及防曬。登入即可獲取切合你肌膚的建議。|ไม่ว่าอากาศแบบไหน ควรล้างหน้า บำรุง และทากันแดด เข้าสู่ระบบเพื่อรับคำแนะนำที่เหมาะกับผิวคุณ|Apa pun cuacanya, bersihkan, lembapkan, dan pakai tabir surya. Masuk untuk saran yang sesuai kulit Anda.|Dù thời tiết thế nào, hãy làm sạch, dưỡng ẩm và chống nắng. Đăng nhập để nhận lời khuyên hợp với da bạn.
BP_ADVISOR_IMG_BEFORE_LOGIN|/medias/profile/adviser.svg
BP_ADVISRO_URL_BEFORE_LOGIN|/blog/skincare
BP_MORE_TEXT|More|更多|เพิ่มเติม|Selengkapnya|Thêm
BP_LESS_TEXT|Less|收起|ย่อ|Ringkas|Thu gọn
BP_UV_HOT|UV / #B3261E / Very high UV|UV / #B3261E / 紫外線甚高|UV / #B3261E / ยูวีสูงมาก|UV / #B3261E / UV sangat tinggi|UV / #B3261E / UV rất cao
BP_UV_HIGH|UV / #A85400 / High UV|UV / #A85400 / 紫外線高|UV / #A85400 / ยูวีสูง|UV / #A85400 / UV tinggi|UV / #A85400 / UV cao
BP_UV_COOL|UV / #00756D / Low UV|UV / #00756D / 紫外線低|UV / #00756D / ยูวีต่ำ|UV / #00756D / UV rendah|UV / #00756D / UV thấp
BP_GLOWSCAN_LAB_TITLE|Glowscan Lab
BP_CHECK_HISTORY|Check history|查看紀錄|ดูประวัติ|Lihat riwayat|Xem lịch sử
BP_BEFORE_LOGIN_GLOWSCAN_DESC|See what your skin needs, from a single selfie.|一張自拍，了解肌膚所需。|รู้ว่าผิวต้องการอะไรจากเซลฟี่รูปเดียว|Ketahui kebutuhan kulit dari satu selfie.|Biết làn da cần gì chỉ từ một ảnh selfie.
BP_BEFORE_LOGIN_START_QUIZ_BTN|Analyse my skin|分析我的肌膚|วิเคราะห์ผิว|Analisis kulit|Phân tích da
BP_SIMILAR_CONCERNS_TITLE|Bought by members with|膚況相近的會員|ยอดฮิตของสมาชิกที่มี|Dibeli member dengan|Thành viên cùng vấn đề da
BP_SIMILAR_CONCERNS_TITLE_BOLD|similar concerns|都在買|ปัญหาผิวคล้ายกัน|masalah serupa|thường mua
BP_COLUD_INTRO_TEXT|Each test that you take fills in a part of your profile.|每完成一項測試，你的檔案就更完整。|ทุกแบบทดสอบช่วยเติมโปรไฟล์ของคุณให้ครบ|Setiap tes melengkapi satu bagian profil Anda.|Mỗi bài kiểm tra hoàn thiện một phần hồ sơ của bạn.
BP_COLUD_BUTTON_TEXT|See how it works|了解運作方式|ดูวิธีการทำงาน|Lihat cara kerjanya|Xem cách hoạt động
BP_COLUD_BUTTON_URL|/beauty-profile
BP_HOW_IT_WORK_TITLE|How it works|運作方式|วิธีการทำงาน|Cara kerja|Cách hoạt động
BP_SKIN_LEVEL_1|Fair|白皙|ขาว|Sangat terang|Rất sáng
BP_SKIN_LEVEL_2|Light|淺色|สว่าง|Terang|Sáng
BP_SKIN_LEVEL_3|Medium|自然|ปานกลาง|Sedang|Trung bình
BP_SKIN_LEVEL_4|Tan|小麥|สีน้ำผึ้ง|Sawo matang|Bánh mật
BP_SKIN_LEVEL_5|Bronze|古銅|สีแทน|Cokelat|Nâu
BP_SKIN_LEVEL_6|Deep|深色|เข้ม|Gelap|Sẫm
BP_mainpage_skin_type_title|Your Skin Type|你的膚質|สภาพผิวของคุณ|Jenis kulit Anda|Loại da của bạn
`);

/** The beauty profile's tips, lab card and pop-ups. Rows as in messages.ts; none has a category. */
export const adviceMessages = rows.map((row) => ['', ...row]);
